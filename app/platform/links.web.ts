export async function open(address: string): Promise<void> {
  // A mail or phone link in a new tab would leave an empty page behind.
  if (/^https?:/.test(address)) window.open(address, '_blank', 'noopener');
  else location.assign(address);
}

export async function openAppSettings(): Promise<void> {}

/** A page without a path was started by nothing in particular. */
export const getStartAddress = async () =>
  location.pathname === '/' && !location.search ? null : location.href;

export const onAddress = (_listener: (address: string) => void) => () => undefined;

export const closeApp = () => window.close();
