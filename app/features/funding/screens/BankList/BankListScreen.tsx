import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { CustomPopup } from '#/components/CustomPopup/CustomPopup';
import { CustomText } from '#/components/CustomText/CustomText';
import { AddBankSheet } from '#/features/funding/screens/AddBankSheet';
import { LabelValue } from '#/features/funding/screens/LabelValue';
import { PendingTag } from '#/features/funding/screens/PendingTag';
import { UnknownBanks } from '#/features/funding/screens/UnknownBanks';
import { useAddBank } from '#/features/funding/screens/useAddBank';
import { type BankEntries, cardName, isPending } from '#/features/funding/state/linkedBanks';
import { useBankList } from '#/features/funding/state/useBankList';
import { UserSelector } from '#/features/signin/state/userSlice';
import { StringConst } from '#/localization/texts';
import { useAppSelector } from '#/services/store';
import { extractBankDetails } from '#/shell/text';
import { ApplicationStyles, Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';

const { BankDetails, Common, Profile } = StringConst;

export function BankListScreen() {
  const { styles } = useTheme(bankListStyles);
  const banks = useBankList();
  const holder = cardName(useAppSelector(UserSelector.getAccount));
  return (
    <View style={styles.page}>
      <CustomHeader showBack title={Profile.bankDetails} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <CustomText role="heading" variant="h5">
          {BankDetails.banking}
        </CustomText>
        <UnknownBanks />
        {banks.bankList.map((bank) => (
          <BankCard
            key={bank.entryId}
            bank={bank}
            holder={holder}
            canDelete={banks.showDelete}
            onDelete={() => banks.onShowDeletePopup(bank)}
          />
        ))}
        <BankListFooter />
      </ScrollView>
      <CustomPopup
        visible={!!banks.deleteRecord}
        onClose={banks.onClose}
        title={BankDetails.deleteBank}
        message={Common.deleteCommonMessage}
        positiveLabel={Common.yes}
        negativeLabel={Common.cancel}
        onPositivePress={banks.onConfirmDelete}
      />
    </View>
  );
}

interface BankCardProps {
  bank: BankEntries;
  holder: string;
  canDelete: boolean;
  onDelete: () => void;
}

function BankCard({ bank, holder, canDelete, onDelete }: BankCardProps) {
  const { styles } = useTheme(bankListStyles);
  const { bankName, accountNumber } = extractBankDetails(bank.nickname ?? '');
  const isWaiting = isPending(bank);
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <CustomText variant="boldL" style={styles.name}>
          {bankName}
        </CustomText>
        {(canDelete || isWaiting) && (
          <CustomText
            role="button"
            aria-label={`${Common.delete} ${bankName}`}
            variant="semiBoldM"
            style={styles.delete}
            onPress={onDelete}
          >
            {Common.delete}
          </CustomText>
        )}
      </View>
      {isWaiting && <PendingTag />}
      <LabelValue label={Common.name} value={holder} />
      <LabelValue label={BankDetails.accountNumber} value={`****${accountNumber}`} />
    </View>
  );
}

/** How many banks there may be, and the way to another. */
function BankListFooter() {
  const { styles } = useTheme(bankListStyles);
  const form = useAddBank();
  return (
    <View style={styles.footer}>
      <CustomText>
        <CustomText variant="boldM">{`${Common.note}:`}</CustomText>
        {` ${BankDetails.addUpTo3Banks}`}
      </CustomText>
      <CustomButton onPress={form.onShowAddPopUp}>{BankDetails.addNewBank}</CustomButton>
      <AddBankSheet form={form} />
    </View>
  );
}

const bankListStyles = (theme: ThemeMode) => {
  const { background, button, toast } = Colors[theme];
  return StyleSheet.create({
    ...ApplicationStyles.viewStyle,
    page: { flex: 1, backgroundColor: background.bgPrimary },
    content: { gap: scale(16), padding: scale(25) },
    card: {
      gap: scale(12),
      padding: scale(16),
      borderWidth: 1,
      borderRadius: scale(16),
      borderColor: button.borderOutline,
      backgroundColor: background.card,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
    name: { flex: 1 },
    delete: { color: toast.fail.primary },
    footer: { gap: scale(20), marginTop: scale(8) },
  });
};
