import { navigateWithStack, type ScreenToOpen } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';

/**
 * The signed-in screens open to a person, not to a device: only after a successful biometric prompt or set-up, until
 * the session ends or the navigation starts anew. A link into them that comes earlier waits.
 */
let isOpen = false;
/** What lies on the home tabs once the person has passed. */
let waitingScreen: ScreenToOpen | undefined;

/** Whether a link to one of the signed-in screens may be followed right now. If not, the screen waits. */
export function mayEnterHome(screen: ScreenToOpen = AppRoute.DEPOSIT_FUNDS): boolean {
  waitingScreen = isOpen ? undefined : screen;
  return isOpen;
}

let findUnseen = (): ScreenToOpen | undefined => undefined;

/** Registers what finds the screen that somebody has to see when they enter; nothing if there is none for them. */
export const showAtEntry = (find: typeof findUnseen) => {
  findUnseen = find;
};

/** Forgets a waiting link: the person ended somewhere else than at home. */
export const dropWaitingLink = () => {
  waitingScreen = undefined;
};

/** A link that waits goes on waiting if it `isKept`. */
export function closeHome(isKept = false) {
  isOpen = false;
  if (!isKept) dropWaitingLink();
}

/** The person has proved who they are: shows the home tabs, and above them what a link leads to. */
export function openHomePage() {
  isOpen = true;
  // A return address of the payment provider tells more than that there was a payment.
  const screen = typeof waitingScreen === 'object' ? waitingScreen : (findUnseen() ?? waitingScreen);
  navigateWithStack(AppRoute.HOME, screen ? [AppRoute.TAB, screen] : [AppRoute.TAB]);
  dropWaitingLink();
}
