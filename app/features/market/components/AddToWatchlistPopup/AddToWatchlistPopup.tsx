import { StyleSheet, View } from 'react-native';
import { CustomIndicator } from '#/components/CustomIndicator/CustomIndicator';
import { CustomPopup } from '#/components/CustomPopup/CustomPopup';
import { CustomRadioButton } from '#/components/CustomRadioButton/CustomRadioButton';
import { FailedView } from '#/components/EmptyStateView/FailedView';
import { useAddWatchlist } from '#/features/market/state/useAddWatchlist';
import { StringConst } from '#/localization/texts';

interface AddToWatchlistPopupProps {
  showAddPopup: boolean;
  onClose: () => void;
  symbol: string;
}

/** Asks which list a symbol belongs to. */
export function AddToWatchlistPopup({ showAddPopup, onClose, symbol }: AddToWatchlistPopupProps) {
  const choice = useAddWatchlist(symbol, showAddPopup);
  const cancel = () => {
    choice.resetSelection();
    onClose();
  };
  return (
    <CustomPopup
      visible={showAddPopup}
      onClose={cancel}
      snapPoints={HEIGHT}
      title={StringConst.Home.selectTheWatchList}
      isLeftAlignTitle
      message={
        !choice.watchList.length ? (
          choice.isLoading ? (
            <CustomIndicator />
          ) : (
            <FailedView onRetry={choice.reload} />
          )
        ) : (
          <View role="radiogroup" style={styles.lists}>
            {choice.watchList.map(({ getId, getName }) => (
              <CustomRadioButton
                key={getId}
                label={getName}
                textProps={{ variant: 'semiBoldXL' }}
                isChecked={getId === choice.selectedId}
                onChange={() => choice.updateWatchlistSelection(getId)}
              />
            ))}
          </View>
        )
      }
      negativeLabel={StringConst.Common.cancel}
      onNegativePress={cancel}
      positiveLabel={StringConst.Common.add}
      disabled={choice.selectedId === undefined}
      onNegativeDisable
      onPositivePress={() => {
        choice.addWatchlistBtn();
        onClose();
      }}
    />
  );
}

const HEIGHT = ['49%'];

const styles = StyleSheet.create({
  lists: { alignSelf: 'stretch' },
});
