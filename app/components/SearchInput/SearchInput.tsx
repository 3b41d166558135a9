import { CustomInput, type CustomInputProps } from '#/components/CustomInput/CustomInput';
import { StringConst } from '#/localization/texts';
import { Svgs } from '#/shell/icons';

interface SearchInputProps extends Omit<CustomInputProps, 'defaultValue' | 'leftIcon' | 'rightIcon'> {
  value: string;
  onChangeText: (text: string) => void;
}

/** Looks for something on its screen. As long as there is a text, a cross takes it away. */
export const SearchInput = (props: SearchInputProps) => (
  <CustomInput
    isRequired={false}
    autoCorrect={false}
    {...props}
    leftIcon={{ icon: Svgs.SearchIcon }}
    rightIcon={
      props.value
        ? {
            icon: Svgs.CloseIcon,
            'aria-label': StringConst.Common.clear,
            onPress: () => props.onChangeText(''),
          }
        : undefined
    }
  />
);
