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
    { name: 'android', use: { os: 'android' } },
    // An iPhone has no back button, for one.
    { name: 'ios', use: { os: 'ios' }, grepInvert: /@android/ },
  ],
});
