import { InputType } from '#/features/onboarding/state/questionCodes';
import { StringConst } from '#/localization/texts';
import { AppRegex } from '#/shell/patterns';
import type { QuestionProps } from './questionProps';
import { TypedField } from './TypedField';

export function QuestionEmail({ apiError, ...props }: QuestionProps) {
  const address = String(props.value);
  const isValid = !address || AppRegex.validEmailRegex.test(address.trim());
  return (
    <TypedField
      {...props}
      keyboardType="email-address"
      autoCapitalize="none"
      maxLength={props.question.ruleSetId === InputType.Email3To70Chars ? 70 : undefined}
      apiError={isValid ? apiError : StringConst.YupError.validEmail}
    />
  );
}
