import { AppRegex } from '#/shell/patterns';

export const ToastType = Object.freeze({
  fail: 'fail',
  success: 'success',
  warning: 'warning',
  custom: 'custom',
} as const);
export type ToastType = keyof typeof ToastType;

export interface ToastRequest {
  type?: ToastType;
  title?: string;
  message?: string;
  /** How long it stays, in milliseconds; 0 keeps it until another takes its place. */
  interval?: number;
}

/** What the one toast of the app lets this holder do with it. */
export interface ToastView {
  toastWithType(request: ToastRequest): void;
  /** Calls the listener now, and whenever nothing has been shown for a second. */
  toastLifecycle(listener: () => void): void;
  clearToast(): void;
}

const DEFAULT_TIMEOUT = 2000;

let view: ToastView | undefined;
let isRunning = false;
const queue: ToastRequest[] = [];
/** The newest message, and the one that the screen says itself. */
let newest: string | undefined;
let onScreen: string | undefined;

/** Codes in brackets are for the services, not for the person. */
const clean = (text?: string) => text?.replace(AppRegex.validToastTitleAndMessage, '').trim();

/** Shows a request; one that says nothing, or nothing new, is dropped. */
function show({ title, message, interval = DEFAULT_TIMEOUT, type }: ToastRequest): boolean {
  const text = clean(message);
  if (!text || text === onScreen) return false;
  newest = text;
  view?.toastWithType({ type, title: clean(title), message: text, interval });
  return true;
}

function showNext() {
  while (queue.length) if (show(queue.shift() ?? {})) return;
  isRunning = false;
}

/** Shows messages from anywhere in the app. */
export const ToastHolder = Object.freeze({
  DEFAULT_TIMEOUT,
  /** Registers the view; the end of an old one leaves it in place until the next comes. A running queue goes on in the new one. */
  setToast(next: ToastView | null) {
    if (!next) return;
    view = next;
    if (isRunning) view.toastLifecycle(showNext);
  },
  clearToast() {
    view = undefined;
  },
  toastMessage(request: ToastRequest) {
    if (isRunning) queue.push(request);
    else show(request);
  },
  /** Shows several messages, one after another. */
  toastMessages(requests: readonly ToastRequest[]) {
    queue.push(...requests);
    if (isRunning) return;
    isRunning = true;
    view?.toastLifecycle(showNext);
  },
  closeToast: () => view?.clearToast(),
  /** Keeps this one message away while the screen says the same; gives what lets it come again. */
  leaveOut(text: string) {
    onScreen = text;
    if (newest === text) view?.clearToast();
    return () => {
      onScreen = undefined;
    };
  },
});
