import { useEffect, useRef, useState } from 'react';
import { ToastHolder, type ToastRequest } from '#/shell/toast';

const REST = 1000;

interface Shown {
  request: ToastRequest;
  /** Each request is drawn anew, whatever the one before it was doing. */
  id: number;
}

/** What the one toast of the app shows. */
export function useToast() {
  const [shown, setShown] = useState<Shown>();
  const onRest = useRef<() => void>(undefined);
  const requests = useRef(0);

  useEffect(() => {
    ToastHolder.setToast({
      toastWithType: (request) => {
        requests.current += 1;
        setShown({ request, id: requests.current });
      },
      toastLifecycle: (listener) => {
        onRest.current = listener;
        listener();
      },
      clearToast: () => setShown(undefined),
    });
    return ToastHolder.clearToast;
  }, []);

  useEffect(() => {
    if (shown) return;
    const timer = setTimeout(() => onRest.current?.(), REST);
    return () => clearTimeout(timer);
  }, [shown]);

  return {
    shown,
    clear: () => setShown(undefined),
    /** The time of a message is over. The next may have come at its last moment, and stays. */
    end: (gone: Shown) => setShown((newest) => (newest === gone ? undefined : newest)),
  };
}
