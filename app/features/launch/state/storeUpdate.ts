import { platform } from '#/platform/device';
import { timeout } from '#/services/retry';
import { AppConst } from '#/shell/config';
import { logger } from '#/shell/logger';

export type UpdateLevel = 'major' | 'minor' | 'patch' | 'none';

interface StoreVersion {
  version: string;
  storeUrl: string;
  releaseNotes: string;
}

export const getInstalledAppVersion = () =>
  platform === 'android' ? AppConst.androidVersionCode : AppConst.iosVersionCode;

const partsOf = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10) || 0);

/** How far the store is ahead of the installed version: by its first, its second or any later number. */
export function getUpdateLevel(storeVersion: string, installedVersion: string): UpdateLevel {
  const store = partsOf(storeVersion);
  const installed = partsOf(installedVersion);
  for (let place = 0; place < Math.max(store.length, installed.length); place++) {
    const difference = (store[place] ?? 0) - (installed[place] ?? 0);
    if (difference < 0) return 'none';
    if (difference > 0) return (['major', 'minor'] as const)[place] ?? 'patch';
  }
  return 'none';
}

/** The first group that one of the patterns finds. */
const firstMatch = (text: string, patterns: readonly RegExp[]) =>
  patterns.map((pattern) => pattern.exec(text)?.[1]).find(Boolean) ?? '';

const quoted = String.raw`"((?:[^"\\]|\\.){1,2000})"`;
const notePatterns = [
  /"145":\[\s*null,\[\s*null,\s*"((?:[^"\\]|\\.)*)"\s*\]\s*\]/i,
  /"What's new"[\s\S]{0,400}?<div[^>]*><span[^>]*>([\s\S]{1,2000}?)<\/span>/i,
  /What's new<\/div>[\s\S]{0,400}?<span[^>]*>([\s\S]{1,2000}?)<\/span>/i,
  new RegExp(String.raw`"whatsNew"[\s\S]{0,200}?${quoted}`, 'i'),
  new RegExp(String.raw`\[\[\["What's new"\]\],[\s\S]{0,400}?\[\[\[${quoted}`, 'i'),
];
const versionPatterns = [
  /\[\[\["(\d+(?:\.\d+){1,3})"\]\]/,
  /\["(\d+(?:\.\d+){1,3})"\][^[]{0,30}\["[A-Z]/,
  /"softwareVersion">\s*([\d.]+)/i,
  /Current Version[\s\S]{0,200}?>([\d.]+)<\/span>/i,
  />Version<\/div>[\s\S]{0,200}?>([\d.]+)</i,
  /AF_initDataCallback[\s\S]*?"(\d+(?:\.\d+){2,3})"/,
];

const noteCleaning: readonly [RegExp, string][] = [
  [/\\u003c/gi, '<'],
  [/\\u003e/gi, '>'],
  [/\\u0026/gi, '&'],
  [/\\u0027/gi, "'"],
  [/\\u0022/gi, '"'],
  [/\\n/gi, '\n'],
  [/<br\s*\/?>/gi, '\n'],
  [/<\/p>\s*<p>/gi, '\n\n'],
  [/<[^>]+>/g, ''],
  [/&amp;/g, '&'],
  [/&quot;/g, '"'],
  [/&#39;/g, "'"],
  [/&lt;/g, '<'],
  [/&gt;/g, '>'],
  [/\\"/g, '"'],
];

/** What the listing page of the Play Store says of the app; nothing without a version. */
export function readListingPage(page: string): Omit<StoreVersion, 'storeUrl'> | undefined {
  const version = firstMatch(page, versionPatterns);
  if (!version) return undefined;
  const notes = noteCleaning.reduce(
    (text, [pattern, replacement]) => text.replace(pattern, replacement),
    firstMatch(page, notePatterns),
  );
  return { version, releaseNotes: notes.trim() };
}

const MOBILE_BROWSER =
  'Mozilla/5.0 (Linux; Android 13; SM-S908B) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/120.0.0.0 Mobile Safari/537.36';

async function fetchAndroidStoreVersion(): Promise<StoreVersion | undefined> {
  const storeUrl = `${AppConst.playStoreUrl}/store/apps/details?id=${AppConst.appBundleId}`;
  const answer = await fetch(`${storeUrl}&hl=en&gl=US`, { headers: { 'User-Agent': MOBILE_BROWSER } });
  const found = answer.ok ? readListingPage(await answer.text()) : undefined;
  return found && { ...found, storeUrl };
}

async function fetchIosStoreVersion(): Promise<StoreVersion | undefined> {
  const answer = await fetch(
    `${AppConst.appStoreLookupUrl}/lookup?bundleId=${AppConst.appBundleId}&t=${Date.now()}`,
  );
  if (!answer.ok) return undefined;
  const [app] = (await answer.json()).results ?? [];
  if (!app?.version) return undefined;
  return {
    version: String(app.version),
    storeUrl: String(app.trackViewUrl ?? ''),
    releaseNotes: String(app.releaseNotes ?? '').trim(),
  };
}

/** Every start waits for the store, but no longer than this. */
const PATIENCE = 5000;

/** What the public store of this device offers; nothing when it can't be asked. */
async function fetchStoreVersion(): Promise<StoreVersion | undefined> {
  if (!AppConst.appBundleId) return undefined;
  try {
    return await timeout(PATIENCE, platform === 'ios' ? fetchIosStoreVersion : fetchAndroidStoreVersion);
  } catch (error) {
    logger.e('The store could not be asked for its version', error);
    return undefined;
  }
}

/** Several ask at every start. They share one answer, until one that has nothing to say. */
let answer: ReturnType<typeof fetchStoreVersion> | undefined;

async function getStoreVersion() {
  answer ??= fetchStoreVersion();
  const version = await answer;
  if (!version) answer = undefined;
  return version;
}

/** Compares the installed version with the one in the public store. Never fails. */
export async function checkPublicStoreUpdate() {
  const currentVersion = getInstalledAppVersion();
  const store = await getStoreVersion();
  const updateLevel = store ? getUpdateLevel(store.version, currentVersion) : 'none';
  return {
    isUpdateAvailable: updateLevel !== 'none',
    updateLevel,
    currentVersion,
    storeVersion: store?.version ?? '',
    storeUrl: store?.storeUrl ?? '',
    releaseNotes: store?.releaseNotes ?? '',
  };
}
