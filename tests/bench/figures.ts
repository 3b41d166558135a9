/*
 * Gathers the benchmark's figures in one browser and pairs each with the highest value it may
 * have. The measurements run one after another, since work done side by side would slow the others
 * down and spoil their times. The caller does the comparing, so a figure over its limit is still
 * returned.
 */
import { chromium } from '@playwright/test';
import { measureMarket } from './market';
import { modelRatio } from './models';
import { measureStarts } from './starts';
import { measureTyping } from './typing';

/** All figures, each with the limit that it has to hold. */
export async function measureAll(executablePath: string, blankApp: string) {
  const browser = await chromium.launch({ executablePath });
  const starts = await measureStarts(browser, blankApp);
  const market = await measureMarket(browser);
  const letter = await measureTyping(browser);
  // Closed before `modelRatio` runs in the list below, so the browser takes no processor time from
  // it.
  await browser.close();
  return [
    { figure: 'First screen ÷ a blank app', value: starts.newcomer, limit: 2 },
    // The same build reads 3.1 on one machine and 4.3 on another.
    { figure: 'Home tabs of somebody known ÷ a blank app', value: starts.known, limit: 4.5 },
    { figure: 'Making models of an answer ÷ parsing it', value: modelRatio(), limit: 1 },
    { figure: '50 rows with 500 prices a second ÷ a bare page', value: market.ratio, limit: 10 },
    { figure: 'Longest task while they move, in ms (0: none over 50)', value: market.longest, limit: 50 },
    { figure: 'Slowest letter in the account-opening form, in ms', value: letter, limit: 50 },
  ];
}
