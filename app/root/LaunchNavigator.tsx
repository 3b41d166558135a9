import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { WalkThroughScreen } from '#/features/signin/screens/WalkThrough/WalkThroughScreen';
import { AppRoute } from '#/shell/routes';
import { WelcomeScreen } from './WelcomeScreen';

const Stack = createNativeStackNavigator();

/** What stands from the first moment: the gate, and the walkthrough for someone new. */
export const LaunchNavigator = () => (
  <Stack.Navigator initialRouteName={AppRoute.WEL_COME} screenOptions={{ headerShown: false }}>
    <Stack.Screen name={AppRoute.WEL_COME} component={WelcomeScreen} />
    <Stack.Screen name={AppRoute.WALKTHROUGH} component={WalkThroughScreen} />
  </Stack.Navigator>
);
