import { getStateFromPath, type InitialState } from '@react-navigation/native';
import { checkPublicStoreUpdate } from '#/features/launch/state/storeUpdate';
import type { AuthScreen } from '#/features/signin/screens/WalkThrough/WalkThroughScreen';
import { onAddress } from '#/platform/links';
import { buildDeepLink } from '#/shell/deepLinks';
import { AppRoute } from '#/shell/routes';
import { followableLink, getLinkConfiguration, linkConfig } from './linkConfiguration';

/** Where the navigators begin, if not at the launch gate. They begin anew after every lost connection, but there only once. */
let startState: InitialState | undefined;

export const getStartState = () => startState;
export const forgetStartState = () => {
  startState = undefined;
};

/** Begins with what a link leads to; gives whether there is such a link. */
function startWith(link?: string | null) {
  if (link) startState = getStateFromPath(link.slice(buildDeepLink('').length), linkConfig);
  return startState !== undefined;
}

/** Reads the address that started the app, before anything is drawn: the navigators would wait for it with an empty screen. */
export const readStartAddress = async () => void startWith(await getLinkConfiguration().getInitialURL?.());

/** Begins with a screen that somebody new has chosen on the first one, to which they can go back. */
export const startWithAuthScreen = (screen: AuthScreen) => {
  startState = {
    routes: [{ name: AppRoute.LAUNCH }, { name: AppRoute.AUTH, state: { routes: [{ name: screen }] } }],
  };
};

/** What takes somebody new away from the first screen without their doing: a link, or an update that stops everybody. */
export function onCall(enter: () => void) {
  if (startState) enter();
  checkPublicStoreUpdate().then(({ updateLevel }) => {
    if (updateLevel === 'major') enter();
  });
  return onAddress((address) => {
    if (startWith(followableLink(address))) enter();
  });
}
