import { defineConfig } from '@playwright/test';
import { findBrowser } from './scripts/setUp.mjs';

export default defineConfig({
  testDir: 'tests/browser',
  outputDir: 'dist/browser-tests',
  fullyParallel: true,
  workers: process.env.CI ? 4 : undefined,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: [['list']],
  use: {
    viewport: { width: 430, height: 932 },
    isMobile: true,
    hasTouch: true,
    actionTimeout: 10_000,
    timezoneId: 'Asia/Kolkata',
    launchOptions: { executablePath: findBrowser() },
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
  },
});
