import { CustomPopup } from '#/components/CustomPopup/CustomPopup';
import type { TradeOrderResponse } from '#/features/trading/state/orders';
import { StringConst } from '#/localization/texts';
import { TradeRecord } from './TradeRecord';

const { Trade } = StringConst;

interface ModifyStockPopupProps {
  showPopup: boolean;
  data?: TradeOrderResponse;
  onModify: () => void;
  onCancelOrder: () => void;
  onClose: () => void;
}

/** Offers what can still be done with an order. */
export const ModifyStockPopup = ({
  showPopup,
  data,
  onModify,
  onCancelOrder,
  onClose,
}: ModifyStockPopupProps) => (
  <CustomPopup
    visible={showPopup}
    onClose={onClose}
    title={Trade.modifyStock}
    isLeftAlignTitle
    message={data && <TradeRecord data={data} showSymbolIcon={false} />}
    negativeLabel={data?.isCancelable ? Trade.cancelOrder : ''}
    onNegativePress={onCancelOrder}
    positiveLabel={data?.replaceable ? Trade.modify : ''}
    onPositivePress={onModify}
  />
);
