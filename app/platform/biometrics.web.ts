import type { Sensor } from './biometrics';
import { device } from './standIns.web';

const KEY = 'device-key-pair';

export async function getSensor(): Promise<Sensor> {
  const { sensor } = device.biometrics;
  return sensor === 'none' ? { isAvailable: false } : { isAvailable: true, type: sensor };
}

export async function createKeyPair(): Promise<string> {
  const key = `public-key-${Date.now()}`;
  localStorage.setItem(KEY, key);
  return key;
}

export const hasKeyPair = async () => localStorage.getItem(KEY) !== null;

export async function prompt(_title: string): Promise<boolean> {
  const { next } = device.biometrics;
  if (next === 'failure') throw new Error('Not recognised');
  return next === 'success';
}
