import { defineConfig } from '@playwright/test';

// Like the phones of most people who will hold one.
process.env.TZ = 'Asia/Kolkata';

export default defineConfig({
  testDir: '.',
  outputDir: '../../dist/phone-tests',
  fullyParallel: true,
  workers: process.env.CI ? 4 : undefined,
  // As in a browser: a busy machine may be late once.
  retries: process.env.CI ? 1 : 0,
  timeout: 60_000,
  reporter: [['list']],
  projects: [
    // Only an iPhone goes back by a swipe, and only Android by a button.
    { name: 'android', use: { os: 'android' }, grepInvert: /@ios/ },
    { name: 'ios', use: { os: 'ios' }, grepInvert: /@android/ },
  ],
});
