import { defineConfig } from '@playwright/test';
import { findBrowser } from './scripts/setUp.mjs';

/** The machine that checks a change may be busy with others: there, a test may wait longer and fail once. */
const patience = process.env.CI ? 2 : 1;

export default defineConfig({
  testDir: 'tests/browser',
  outputDir: 'dist/browser-tests',
  fullyParallel: true,
  workers: process.env.CI ? 4 : undefined,
  retries: patience - 1,
  timeout: 60_000 * patience,
  expect: { timeout: 10_000 * patience },
  reporter: [['list']],
  use: {
    viewport: { width: 430, height: 932 },
    isMobile: true,
    hasTouch: true,
    actionTimeout: 10_000 * patience,
    timezoneId: 'Asia/Kolkata',
    launchOptions: { executablePath: findBrowser() },
    screenshot: 'only-on-failure',
    // Traces take a fifth of the time. Where a change is checked, what fails is tried again.
    trace: process.env.CI ? 'on-first-retry' : 'retain-on-failure',
  },
});
