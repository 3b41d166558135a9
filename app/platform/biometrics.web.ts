import type { PromptResult, Sensor } from './biometrics';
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

export async function prompt(_title: string): Promise<PromptResult> {
  const { next } = device.biometrics;
  return { isValid: next === 'success', error: next === 'failure' ? 'Not recognised' : undefined };
}
