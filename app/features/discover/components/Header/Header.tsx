import { Image } from 'expo-image';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { UserSelector } from '#/features/signin/state/userSlice';
import { StringConst } from '#/localization/texts';
import { useAppSelector } from '#/services/store';
import { Svgs } from '#/shell/icons';
import { Images } from '#/shell/images';
import { navigateWithPush } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { getInitials } from '#/shell/text';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

/** As far as the middle to the other circle, and further where nothing is. */
const room = { top: 8, bottom: 8, left: scale(5), right: scale(5) };

/** The bar at the head of every tab: to the money, and to everything else. */
export function Header() {
  const { theme, isDark, styles } = useTheme(headerStyles);
  const { top } = useSafeAreaInsets();
  const account = useAppSelector(UserSelector.getAccount);
  const name = `${account?.firstName ?? ''} ${account?.lastName ?? ''}`;
  return (
    <View style={[styles.bar, { paddingTop: top + scale(8) }]}>
      <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />
      <Image source={Images.appLogo} contentFit="contain" contentPosition="left" style={styles.logo} />
      <View style={styles.right}>
        <PressableOpacity
          aria-label={StringConst.Label.funds}
          hitSlop={room}
          onPress={() => navigateWithPush(AppRoute.FUNDS)}
          style={styles.circle}
        >
          <Svgs.WalletIcon width={scale(20)} height={scale(20)} color={Colors[theme].text.textBrand} />
        </PressableOpacity>
        <PressableOpacity
          activeOpacity={1}
          aria-label={StringConst.Label.more}
          hitSlop={room}
          onPress={() => navigateWithPush(AppRoute.MORE_TAB_SCREEN)}
          style={styles.circle}
        >
          <CustomText variant="boldM">{getInitials(name)}</CustomText>
        </PressableOpacity>
      </View>
    </View>
  );
}

const headerStyles = (theme: ThemeMode) => {
  const { background, button } = Colors[theme];
  return StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: scale(20),
      paddingBottom: scale(8),
      backgroundColor: background.bgPrimary,
    },
    logo: { width: scale(120), height: scale(30) },
    right: { flexDirection: 'row', gap: scale(10) },
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: scale(35),
      height: scale(35),
      borderWidth: 1,
      borderRadius: scale(18),
      borderColor: button.borderOutline,
      backgroundColor: background.card,
    },
  });
};
