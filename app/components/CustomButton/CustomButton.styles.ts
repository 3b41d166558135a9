import { ApplicationStyles, Colors, scale, styleVariant, type ThemeMode } from '#/shell/theme';

export const buttonStyles = (theme: ThemeMode) => {
  const { button } = Colors[theme];
  const primary = { backgroundColor: button.bgPrimary, ...ApplicationStyles.viewStyle.buttonShadow };
  const disabled = { backgroundColor: button.bgDisabled };
  return {
    container: styleVariant({
      base: {
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        gap: scale(8),
        height: scale(54),
        paddingHorizontal: scale(16),
        borderRadius: scale(29),
      },
      variants: {
        variant: {
          primary,
          secondary: { backgroundColor: button.bgSecondary },
          outline: {
            backgroundColor: button.bgOutline,
            borderWidth: 0.5,
            borderColor: button.borderOutline,
          },
        },
      },
      compoundVariants: [
        { variant: 'primary', disabled: true, style: disabled },
        { variant: 'secondary', disabled: true, style: disabled },
      ],
    }),
    label: { primary: button.textPrimary, secondary: button.textSecondary, outline: button.textOutline },
    icon: button.textPrimary,
  };
};
