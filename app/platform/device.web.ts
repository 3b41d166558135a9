import type * as phone from './device';

export const platform: typeof phone.platform = 'web';
export const isPad = false;
export const isTV = false;
export const isTabletDevice = false;
export const androidLevel = 0;

export const bundleId = () => 'web';

/** One id per browser profile, so that the server can tell devices apart as it does phones. */
export function uniqueDeviceId() {
  const kept = localStorage.getItem('device-id');
  if (kept) return kept;
  const id = `browser-${Math.random().toString(36).slice(2, 12)}`;
  localStorage.setItem('device-id', id);
  return id;
}
