import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { StringConst } from '#/localization/texts';
import { scale, useTheme } from '#/shell/theme';
import { tradeStyles } from './BuySellFlowScreen.styles';

interface FooterButtonProps {
  isBuy: boolean;
  isLoading: boolean;
  isDisabled: boolean;
  onPress: () => void;
}

/** The button at the foot of the order form, in the colour of its side. */
export function FooterButton({ isBuy, isLoading, isDisabled, onPress }: FooterButtonProps) {
  const { styles } = useTheme(tradeStyles);
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.footer, { paddingBottom: scale(16) + bottom }]}>
      <CustomButton
        isLoading={isLoading}
        disabled={isDisabled}
        onPress={onPress}
        style={isBuy ? styles.buy : styles.sell}
      >
        {StringConst.StockDetail.placeOrder}
      </CustomButton>
    </View>
  );
}
