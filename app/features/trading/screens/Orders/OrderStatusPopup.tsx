import { StyleSheet, View } from 'react-native';
import { CustomBottomSheet } from '#/components/CustomBottomSheet/CustomBottomSheet';
import { CustomText } from '#/components/CustomText/CustomText';
import { OrderStatusValue } from '#/features/trading/state/orderTerms';
import { StringConst } from '#/localization/texts';
import { scale } from '#/shell/theme';
import { OrderStatusTag } from './OrderStatusTag';

interface OrderStatusPopupProps {
  showPopup: boolean;
  onClose: () => void;
}

/** Says what the status letters mean. */
export const OrderStatusPopup = ({ showPopup, onClose }: OrderStatusPopupProps) => (
  <CustomBottomSheet
    visible={showPopup}
    aria-label={StringConst.Trade.orderStatus}
    onClose={onClose}
    snapPoints={HEIGHT}
    snapPointIndex={0}
  >
    <CustomText role="heading" variant="h5">
      {StringConst.Trade.orderStatus}
    </CustomText>
    {OrderStatusValue.map(({ value, title }) => (
      <View key={value} style={styles.line}>
        <OrderStatusTag status={value} />
        <CustomText variant="mediumL">{title}</CustomText>
      </View>
    ))}
  </CustomBottomSheet>
);

const HEIGHT = ['55%'];

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    alignSelf: 'stretch',
  },
});
