const listeners: (() => boolean)[] = [];

// Dialogs of the framework answer Escape at the document, on release, and keep it from the window.
const press = ({ key }: KeyboardEvent) => {
  if (key === 'Escape') listeners.findLast((listener) => listener());
};

/** Escape stands in for the hardware back button. */
export function onBackButton(listener: () => boolean) {
  const own = () => listener();
  if (listeners.length === 0) window.addEventListener('keyup', press);
  listeners.push(own);
  return () => {
    listeners.splice(listeners.indexOf(own), 1);
    if (listeners.length === 0) window.removeEventListener('keyup', press);
  };
}
