import { View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import { UserSelector } from '#/features/signin/state/userSlice';
import { useAppSelector } from '#/services/store';
import { getInitials } from '#/shell/text';
import { Colors, scale, useTheme } from '#/shell/theme';

/** The first letters of the person's names, in a circle. */
export function Initials({ size }: { size: number }) {
  const { theme } = useTheme();
  const { firstName, lastName } = useAppSelector(UserSelector.getAccount) ?? {};
  const { bgPrimary, textPrimary } = Colors[theme].button;
  return (
    <View
      style={{
        alignSelf: 'center',
        alignItems: 'center',
        justifyContent: 'center',
        width: scale(size),
        height: scale(size),
        borderRadius: scale(size / 2),
        backgroundColor: bgPrimary,
      }}
    >
      <CustomText variant="h5" color={textPrimary}>
        {getInitials([firstName, lastName].filter(Boolean).join(' '))}
      </CustomText>
    </View>
  );
}
