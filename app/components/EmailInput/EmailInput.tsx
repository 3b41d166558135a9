import { CustomInput, type CustomInputProps } from '#/components/CustomInput/CustomInput';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';

export const EmailInput = (props: CustomInputProps) => (
  <CustomInput
    placeholder={StringConst.Common.email}
    leftIcon={{ icon: Svgs.EmailIcon }}
    keyboardType="email-address"
    autoCapitalize="none"
    autoCorrect={false}
    contextMenuHidden
    {...props}
  />
);
