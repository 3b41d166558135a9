import {
  CommonActions,
  createNavigationContainerRef,
  DrawerActions,
  type NavigationAction,
  type ParamListBase,
  StackActions,
  TabActions,
  useRoute,
} from '@react-navigation/native';
import type { ParamsOf, RouteName, RouteParams } from '#/shell/routes';

type Nothing = Record<never, never>;
/** What is right for each of these screens: which of them is opened may not be known before. */
type ParamsOfAll<Name extends RouteName> = (
  Name extends RouteName
    ? (params: ParamsOf<Name>) => void
    : never
) extends (params: infer Params) => void
  ? Params
  : never;
/** What a screen is opened with can only be left out if the screen can do without all of it. */
type Given<Name extends RouteName, More extends unknown[] = []> =
  Nothing extends ParamsOfAll<Name>
    ? [params?: ParamsOfAll<Name>, ...More]
    : [params: ParamsOfAll<Name>, ...More];

/**
 * The one handle through which the app navigates. Any code may call the functions below at any time: each waits until
 * the navigators stand. An action goes to the navigator of the shown screen first, then outward to the first that
 * holds the route.
 */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

let waiting: (() => void)[] = [];

/** Does what was asked for before the navigators stood. The root calls it once they do. */
export function resumeNavigation() {
  const tasks = waiting;
  waiting = [];
  for (const task of tasks) whenReady(task);
}

function whenReady(run: () => void) {
  if (navigationRef.isReady()) run();
  else waiting.push(run);
}

const dispatch = (action: NavigationAction) => whenReady(() => navigationRef.dispatch(action));

/** Shows a new screen, unless one of that name is shown already. */
export const navigateWithPush = <Name extends RouteName>(name: Name, ...[params]: Given<Name>) =>
  whenReady(() => {
    if (navigationRef.getCurrentRoute()?.name !== name)
      navigationRef.dispatch(StackActions.push(name, params ?? {}));
  });

/** Shows the screen of that name, going back to it if the stack holds it. */
export function navigateWithParam<Name extends RouteName>(
  name: Name,
  ...given: Given<Name, [merge?: boolean]>
) {
  const [params = {}, merge = false] = given as [object?, boolean?];
  dispatch(CommonActions.navigate(name, params, { merge, pop: true }));
}

export function navigateStackWithParam<Screen extends RouteName>(
  name: RouteName,
  screen: Screen,
  ...given: Given<Screen, [merge?: boolean]>
) {
  const [params = {}, merge = false] = given as [object?, boolean?];
  dispatch(CommonActions.navigate(name, { screen, params, merge }, { pop: true }));
}

export const navigateWithReplace = <Name extends RouteName>(name: Name, ...[params]: Given<Name>) =>
  dispatch(StackActions.replace(name, params ?? {}));

/** Starts a navigator anew with one screen in it, and nothing to go back to. */
export function navigateWithReset<Screen extends RouteName>(
  name: RouteName,
  screen: Screen,
  ...given: Given<Screen, [index?: number, leading?: Extract<ScreenToOpen, object>[]]>
) {
  const [params = {}, index = 0, leading = []] = given as [object?, number?, { name: RouteName }[]?];
  dispatch(
    CommonActions.reset({
      index,
      routes: [...leading, { name, state: { routes: [{ name: screen, params }] } }],
    }),
  );
}

/** A screen of a stack: its name alone, if it can do without everything, or with what it is opened with. */
export type ScreenToOpen = {
  [Name in RouteName]: Nothing extends ParamsOf<Name>
    ? Name | { name: Name; params?: ParamsOf<Name> }
    : { name: Name; params: ParamsOf<Name> };
}[RouteName];

/** Starts a navigator anew with these of its screens on top of each other. */
export const navigateWithStack = (name: RouteName, screens: readonly ScreenToOpen[]) =>
  dispatch(
    CommonActions.reset({
      index: 0,
      routes: [
        {
          name,
          state: {
            index: screens.length - 1,
            routes: screens.map((screen) => (typeof screen === 'string' ? { name: screen } : screen)),
          },
        },
      ],
    }),
  );

export const navigateBack = () => dispatch(CommonActions.goBack());
export const navigatePop = (count = 0, toTop = false) =>
  dispatch(toTop ? StackActions.popToTop() : StackActions.pop(count));

export const navigateJumpToTab = <Name extends RouteName>(name: Name, ...[params]: Given<Name>) =>
  dispatch(TabActions.jumpTo(name, params ?? {}));
export const navigateOpenDrawer = () => dispatch(DrawerActions.openDrawer());
export const navigateCloseDrawer = () => dispatch(DrawerActions.closeDrawer());
export const navigateToggleDrawer = () => dispatch(DrawerActions.toggleDrawer());
export const navigateJumpToDrawer = <Name extends RouteName>(name: Name, ...[params]: Given<Name>) =>
  dispatch(DrawerActions.jumpTo(name, params ?? {}));

const nothing = {};

/** What this screen was opened with, in the words of `RouteParams`: the same object until it is opened anew. */
export const useRouteParams = <Name extends keyof RouteParams>(_: Name) =>
  (useRoute().params ?? nothing) as RouteParams[Name];

export const canGoBack = () => navigationRef.isReady() && navigationRef.canGoBack();
