import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { LaunchGate } from '#/features/launch/screens/Welcome/LaunchGate';
import { WalkThroughScreen } from '#/features/signin/screens/WalkThrough/WalkThroughScreen';
import { hasStoredPerson } from '#/features/signin/state/storedPerson';
import { navigateStackWithParam } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { GuardedScreen } from './FailureViews';
import { stackOptions } from './stackOptions';
import { prepareHome } from './TabNavigator';

const Stack = createNativeStackNavigator();

/** The first screen of every start: the gate for a person who was here before, the walkthrough for someone new. */
export function LaunchNavigator() {
  const [first] = useState(() => (hasStoredPerson() ? AppRoute.WEL_COME : AppRoute.WALKTHROUGH));
  return (
    <Stack.Navigator initialRouteName={first} screenOptions={stackOptions} screenLayout={GuardedScreen}>
      <Stack.Screen name={AppRoute.WEL_COME} component={Gate} />
      <Stack.Screen name={AppRoute.WALKTHROUGH} component={FirstScreen} />
    </Stack.Navigator>
  );
}

/** While the services answer, the modules of what a trader sees next run. */
const Gate = () => <LaunchGate onWait={() => prepareHome()} />;

const FirstScreen = () => (
  <WalkThroughScreen onOpen={(screen) => navigateStackWithParam(AppRoute.AUTH, screen)} />
);
