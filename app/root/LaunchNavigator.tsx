import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { LaunchGate } from '#/features/launch/screens/Welcome/LaunchGate';
import { checkPublicStoreUpdate } from '#/features/launch/state/storeUpdate';
import { type AuthScreen, WalkThroughScreen } from '#/features/signin/screens/WalkThrough/WalkThroughScreen';
import { hasStoredPerson } from '#/features/signin/state/storedPerson';
import { navigateStackWithParam, navigateWithReset } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { GuardedScreen } from './FailureViews';

const Stack = createNativeStackNavigator();

export const openAuthScreen = (screen: AuthScreen) => navigateStackWithParam(AppRoute.AUTH, screen);

/** The first screen of every start: the gate for a person who was here before, the walkthrough for someone new. */
export function LaunchNavigator() {
  const [first] = useState(() => (hasStoredPerson() ? AppRoute.WEL_COME : AppRoute.WALKTHROUGH));
  return (
    <Stack.Navigator
      initialRouteName={first}
      screenOptions={{ headerShown: false }}
      screenLayout={GuardedScreen}
    >
      <Stack.Screen name={AppRoute.WEL_COME} component={LaunchGate} />
      <Stack.Screen name={AppRoute.WALKTHROUGH} component={FirstScreen} />
    </Stack.Navigator>
  );
}

/** A major update in the store sends a newcomer to the gate too, however far they have come: it lets nobody past. */
function FirstScreen() {
  useEffect(() => {
    checkPublicStoreUpdate().then(({ updateLevel }) => {
      if (updateLevel === 'major') navigateWithReset(AppRoute.LAUNCH, AppRoute.WEL_COME);
    });
  }, []);
  return <WalkThroughScreen onOpen={openAuthScreen} />;
}
