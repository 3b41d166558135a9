import { View } from 'react-native';
import { ETFHeader } from '#/features/discover/components/DiscoverHeader/ETFHeader';
import { ExitPopup } from '#/features/discover/components/ExitPopup';
import { AuthSelectors } from '#/features/signin/state/authSlice';
import { useAppSelector } from '#/services/store';
import { navigateWithReset } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { useTheme } from '#/shell/theme';
import { dashboardV2Styles } from './DashboardV2.styles';
import { Header } from './Header';
import { StocksTab } from './StocksTab';

/** The second home screen of the app, of which no route is left: `npm run look DashboardV2Screen` shows it. */
export function DashboardV2Screen() {
  const { styles } = useTheme(dashboardV2Styles);
  const user = useAppSelector(AuthSelectors.getUser);
  return (
    <View style={styles.screen}>
      <Header />
      <ETFHeader />
      <StocksTab />
      <ExitPopup
        onExit={() => {
          if (user?.getAuthUserId)
            navigateWithReset(AppRoute.AUTH, AppRoute.SECURITY_PIN, { isLoginFlow: true });
        }}
      />
    </View>
  );
}
