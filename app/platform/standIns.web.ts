/** How the browser's stand-ins for the device's own services behave. */
interface Device {
  /** Which sensor there is, and what the person does when asked for a finger or a face. */
  biometrics: {
    sensor: 'FaceID' | 'TouchID' | 'Biometrics' | 'none';
    next: 'success' | 'cancel' | 'failure';
  };
  keychain: { next: 'success' | 'failure' };
  /** "success" lets the person choose a file. */
  pickers: { next: 'success' | 'cancel' | 'failure' };
}

type Part = keyof Device;

const KEY = 'device-stand-ins';

const usual: Device = {
  biometrics: { sensor: 'Biometrics', next: 'success' },
  keychain: { next: 'success' },
  pickers: { next: 'success' },
};

const changed = (): Partial<Device> => JSON.parse(localStorage.getItem(KEY) ?? '{}');

/**
 * A test or a developer sets a part at any time, or before the page loads: `device.biometrics = { next: 'cancel' }`.
 * It stays so through reloads and sign-outs, until it is set again.
 */
export const device = new Proxy(usual, {
  get: (_, part) => ({ ...usual[part as Part], ...changed()[part as Part] }),
  set(_, part, change) {
    const before = changed();
    const merged = { ...before, [part]: { ...before[part as Part], ...change } };
    localStorage.setItem(KEY, JSON.stringify(merged));
    return true;
  },
});

const page = globalThis as { device?: Partial<Device> };
Object.assign(device, page.device);
page.device = device;
