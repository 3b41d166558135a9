import { useEffect } from 'react';
import { preloadAgreement } from '#/components/AgreementFloatingPopUp/agreementPages';
import { SignInFormSchema } from '#/components/schemas/signInSchemas';
import { disclosureAddress } from '#/features/signin/components/LoginDisclosure';
import { AuthSelectors } from '#/features/signin/state/authSlice';
import { SignInFormModel } from '#/features/signin/state/requests';
import { useSignInChain } from '#/features/signin/state/useSignInChain';
import { useAppSelector } from '#/services/store';
import { navigateWithPush } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { useCustomForm } from '#/shell/useCustomForm';

export function useSignIn() {
  const chain = useSignInChain();
  const submit = async ({ login = '', password = '' }: SignInFormModel) => {
    await chain.signIn(login, password);
  };
  const form = useCustomForm(SignInFormModel, SignInFormSchema, submit, undefined, ['login', 'password']);

  // Both disclosures are there by the time that the person has typed a password.
  useEffect(() => {
    preloadAgreement(disclosureAddress('FIRST')).then(() =>
      preloadAgreement(disclosureAddress('SUBSEQUENT')),
    );
  }, []);

  const open = (screen: typeof AppRoute.CREATE_ACCOUNT | typeof AppRoute.FORGOT_PASSWORD) => () => {
    chain.callOff();
    navigateWithPush(screen);
  };
  return {
    ...form,
    chain,
    isLoading: useAppSelector(AuthSelectors.getLoading) || chain.isRunning,
    openSignUp: open(AppRoute.CREATE_ACCOUNT),
    openForgotPassword: open(AppRoute.FORGOT_PASSWORD),
  };
}
