import { bankNameOf, manualOf } from '#/features/funding/state/manuals';
import { useBankChoice, useBankList } from '#/features/funding/state/useBankList';
import { navigateWithParam } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';

/** Parts of the names, written like this, whose deposits go through the payment provider. */
const PROVIDER_BANKS = ['ICICI', 'HDFC', 'Axis', 'Kotak', 'IDFC'];
/** What the funding service calls the banks, in the order in which they are looked for. */
const KEYS = ['idfc', 'icici', 'hdfc', 'axis', 'kotak'];

export function getApiBankName(bankName: string): string {
  const name = bankName.trim().toLowerCase();
  return KEYS.find((key) => name.includes(key)) ?? name;
}

/** The bank that a deposit comes from, and the road that it takes. */
export function useDepositFunds() {
  const { bankList } = useBankList();
  const choice = useBankChoice(bankList);
  const { selected } = choice;
  const bankName = bankNameOf(selected);
  return {
    choice,
    bankKey: getApiBankName(bankName),
    isProviderBank: PROVIDER_BANKS.some((name) => bankName.includes(name)),
    handlePreviewUserManual: () =>
      navigateWithParam(AppRoute.DEPOSIT_INSTRUCTIONS, {
        url: manualOf(selected).url,
        id: selected?.entryId,
      }),
  };
}
