import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomText } from '#/components/CustomText/CustomText';
import { PressableOpacity } from '#/components/PressableOpacity/PressableOpacity';
import { type MenuRow, moreOptions, openMenuRow } from '#/features/profile/state/menus';
import { StringConst } from '#/localization/texts';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

/** The menu of the person's account. */
export function MoreScreen() {
  const { styles } = useTheme(moreStyles);
  return (
    <View style={styles.page}>
      <CustomHeader showBack title={StringConst.More.account} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.sections}>
        {moreOptions.map(({ title, buttonsData }) => (
          <View key={title} style={styles.section}>
            <CustomText role="heading" variant="h5">
              {title}
            </CustomText>
            <ScrollView
              horizontal
              bounces={false}
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={styles.tiles}
            >
              {buttonsData.map((row) => (
                <MoreOption key={row.routeName} {...row} />
              ))}
            </ScrollView>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

function MoreOption({ buttonTitle, icon: Icon, routeName }: MenuRow) {
  const { theme, styles } = useTheme(moreStyles);
  return (
    <PressableOpacity onPress={() => openMenuRow(routeName)} style={styles.tile}>
      <Icon width={scale(24)} height={scale(24)} color={Colors[theme].text.textBrand} />
      <CustomText variant="semiBoldS">{buttonTitle}</CustomText>
    </PressableOpacity>
  );
}

const moreStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: Colors[theme].background.bgPrimary },
    sections: { gap: scale(28), padding: scale(24) },
    section: { gap: scale(16) },
    tiles: { gap: scale(17) },
    tile: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: scale(8),
      width: scale(80),
      height: scale(75),
      borderRadius: scale(16),
      backgroundColor: Colors[theme].background.bgMoreOption,
    },
  });
