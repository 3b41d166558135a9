import type { ExpoConfig } from 'expo/config';
import settingKeys from './app/shell/settingKeys.json';

/** Settings are read from the environment; one that isn't set stays absent, which is not the same as empty. */
const settings = Object.fromEntries(
  settingKeys.filter((key) => process.env[key] !== undefined).map((key) => [key, process.env[key]]),
);

const scheme = (process.env.DEEPLINK_SCHEME ?? 'vivadozed').toLowerCase();
const id = process.env.APP_BUNDLE_ID || 'com.pellucor.lumeno';
const name = process.env.APP_BUNDLE_NAME || 'Lumeno';

const fonts = [
  'Urbanist-Regular',
  'Urbanist-Medium',
  'Urbanist-SemiBold',
  'Urbanist-Bold',
  'GreatVibes-Regular',
];

const config: ExpoConfig = {
  name,
  slug: 'lumeno',
  version: process.env.IOS_VERSION_NAME || '1.0.0',
  orientation: 'portrait',
  scheme,
  userInterfaceStyle: 'light',
  icon: './app/assets/icon.png',
  android: {
    package: id,
    // The app compares this version with the one in its own store.
    version: process.env.ANDROID_VERSION_NAME || '1.0.0',
    // What the app keeps is encrypted for this one device: restored on another, it would lock the person out.
    allowBackup: false,
    // Without the push service's own file an Android phone receives no messages.
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    adaptiveIcon: { foregroundImage: './app/assets/adaptive-icon.png', backgroundColor: '#2D5A8F' },
  },
  ios: {
    bundleIdentifier: id,
    supportsTablet: true,
    infoPlist: {
      NSFaceIDUsageDescription: `${name} asks for your face before it opens your account.`,
      // Downloads show in the Files app.
      UIFileSharingEnabled: true,
      LSSupportsOpeningDocumentsInPlace: true,
    },
  },
  web: { bundler: 'metro', output: 'single', backgroundColor: '#ffffff' },
  experiments: { reactCompiler: true },
  plugins: [
    ['expo-font', { fonts: fonts.map((font) => `./app/assets/fonts/${font}.ttf`) }],
    ['expo-splash-screen', { image: './app/assets/splash.png', imageWidth: 200, backgroundColor: '#ffffff' }],
    [
      'expo-image-picker',
      {
        cameraPermission: `${name} uses the camera to take pictures of your documents and your profile picture.`,
        photosPermission: `${name} opens your photos so that you can choose documents and your profile picture.`,
        microphonePermission: false,
      },
    ],
    [
      'expo-media-library',
      {
        photosPermission: `${name} opens your photos so that you can choose documents and your profile picture.`,
        savePhotosPermission: `${name} saves the pictures that you take to your photos.`,
        granularPermissions: ['photo'],
      },
    ],
    [
      'expo-notifications',
      { enableBackgroundRemoteNotifications: true, icon: './app/assets/notification.png' },
    ],
    'expo-localization',
    'expo-video',
  ],
  extra: { settings },
};

export default config;
