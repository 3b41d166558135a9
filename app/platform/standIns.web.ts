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

/** Reads what a test or a developer has set; whatever they left out is as usual. */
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

/**
 * Set at any time, even before the page loads: `globalThis.device = { biometrics: { next: 'cancel' } }`. It stays so
 * through reloads and sign-outs, until it is set again.
 */
Object.defineProperty(page, 'device', {
  configurable: true,
  get: () => device,
  set: (change: Partial<Device>) => Object.assign(device, change),
});
