import type { ExpoConfig } from 'expo/config';
import settingKeys from './app/shell/settingKeys.json';

/** Settings are read from the environment; one that isn't set stays absent, which is not the same as empty. */
const settings = Object.fromEntries(
  settingKeys.filter((key) => process.env[key] !== undefined).map((key) => [key, process.env[key]]),
);

const scheme = (process.env.DEEPLINK_SCHEME ?? 'vivadozed').toLowerCase();
const id = process.env.APP_BUNDLE_ID || 'com.pellucor.lumeno';

const config: ExpoConfig = {
  name: process.env.APP_BUNDLE_NAME || 'Lumeno',
  slug: 'lumeno',
  version: process.env.IOS_VERSION_NAME || '1.0.0',
  orientation: 'portrait',
  scheme,
  userInterfaceStyle: 'light',
  android: { package: id },
  ios: { bundleIdentifier: id, supportsTablet: true },
  web: { bundler: 'metro', output: 'single', backgroundColor: '#ffffff' },
  experiments: { reactCompiler: true },
  extra: { settings },
};

export default config;
