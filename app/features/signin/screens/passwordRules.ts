import { AppRegex } from '#/shell/patterns';

/** What the checklist under a new password says of it, as it is typed. */
export const passwordRulesOf = (password = '') => ({
  isMinLength: password.length >= 8,
  hasUpper: AppRegex.validUpperChar.test(password),
  hasLower: AppRegex.validLowerChar.test(password),
  hasNumber: AppRegex.validNumberChar.test(password),
  hasSymbol: AppRegex.validSymbolChar.test(password),
});

export type PasswordRules = ReturnType<typeof passwordRulesOf>;
