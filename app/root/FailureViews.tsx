import { useNavigationState } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { CustomHeader } from '#/components/CustomHeader/CustomHeader';
import { StringConst } from '#/localization/texts';
import { restartApp } from '#/platform/updates';
import { Svgs } from '#/shell/icons';
import { ApplicationStyles } from '#/shell/theme';
import { ErrorBoundary } from './ErrorBoundary';
import { NoticeView } from './NoticeView';

const { ApiError, Common } = StringConst;
const { screen } = ApplicationStyles.viewStyle;

/** Stands in place of the whole app when it can't be drawn. */
export function AppFailure({ onRetry }: { onRetry: () => void }) {
  return (
    <NoticeView
      icon={Svgs.IcError}
      title={ApiError.somethingWentWrong}
      action={Common.restartApp}
      // A development build can't restart itself.
      onPress={() => restartApp().catch(onRetry)}
    />
  );
}

function ScreenFailure({ onRetry }: { onRetry: () => void }) {
  const canGoBack = useNavigationState(({ type, index }) => type === 'stack' && index > 0);
  return (
    <View style={screen}>
      {canGoBack && <CustomHeader showBack />}
      <NoticeView
        icon={Svgs.IcError}
        title={ApiError.somethingWentWrong}
        action={Common.retry}
        onPress={onRetry}
      />
    </View>
  );
}

/** The layout of every screen: one that can't be drawn leaves the others as they are. */
export const GuardedScreen = ({ children }: PropsWithChildren) => (
  <ErrorBoundary Fallback={ScreenFailure}>{children}</ErrorBoundary>
);
