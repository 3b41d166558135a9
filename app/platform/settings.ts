import { requireNativeModule } from 'expo';

/** An iPhone hands over the object, Android its text. */
const { manifest } = requireNativeModule('ExponentConstants');
const build = typeof manifest === 'string' ? JSON.parse(manifest) : manifest;

/** The settings that this build was made with, whatever newer code it runs. One that wasn't given is absent. */
export const settings: Readonly<Record<string, string | undefined>> = build?.extra?.settings ?? {};
