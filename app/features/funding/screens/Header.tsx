import { StyleSheet, View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { useLookAgain } from '#/features/market/state/useLookAgain';
import { renewBalance } from '#/features/signin/state/renewBalance';
import { UserSelector } from '#/features/signin/state/userSlice';
import { moneyOrDash } from '#/localization/formats';
import { StringConst } from '#/localization/texts';
import { useAppSelector } from '#/services/store';
import { SvgBackgroudWallpaper } from '#/shell/icons';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';
import { LabelValue } from './LabelValue';

const { DepositFunds } = StringConst;

/** The head of the deposit and the withdrawal, with the money that is there. */
export function Header({ title }: { title: string }) {
  const { theme, styles } = useTheme(headerStyles);
  const userBalance = useAppSelector(UserSelector.getUserBalance);
  useLookAgain(() => renewBalance({ isSilent: false }), { atFirst: true });
  const { textBrand, textWhite } = Colors[theme].text;
  return (
    <View style={styles.block}>
      <SvgBackgroudWallpaper color={textBrand} style={StyleSheet.absoluteFill} />
      <CustomHeader showBack title={title} revertColor backgroundColor="transparent" />
      <View style={styles.figures}>
        <LabelValue
          label={DepositFunds.availableCash}
          value={moneyOrDash(userBalance?.cashOnAccount)}
          color={textWhite}
        />
        <LabelValue
          label={DepositFunds.buyingPower}
          value={moneyOrDash(userBalance?.availableCash)}
          color={textWhite}
        />
      </View>
    </View>
  );
}

const headerStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    block: { height: scale(230), backgroundColor: Colors[theme].text.textBrand },
    figures: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  });
