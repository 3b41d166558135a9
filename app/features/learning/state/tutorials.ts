import { AppConst } from '#/shell/config';

const folder = `${AppConst.assetsUrl}assets/lumeno-app/`;

/** Title, video and picture, the names of the files as they stand in an address. */
const tutorials: readonly [title: string, video: string, thumbnail: string][] = [
  ['Signup and Login', 'Sign_In_Sign_Up', 'tut_signup_icon'],
  ['Funding', 'Funding', 'tut_funding_icon'],
  ['Discover', 'Discover', 'tut_discover_icon'],
  ['Search', 'Search', 'tut_search_icon'],
  ['Stock Info', 'Stock%20Info', 'tut_stock_info_icon'],
  ['Trading', 'Trading', 'tut_trading_icon'],
  ['Watchlist', 'Watchlist', 'tut_watchlist_icon'],
  ['Onboarding', 'Onboarding', 'tut_onboarding_icon'],
  ['Portfolio', 'Portfolio', 'tut_portfolio_icon'],
  ['Modify Order', 'Modify%20Order', 'tut_modify_order_icon'],
  ['Cancel Order', 'Cancel%20Order', 'tut_cancel_order'],
  ['Account and Settings', 'Account%20and%20Settings', 'tut_settings_icon'],
];

/** The tutorials on the use of the app. */
export const tutorialVideoList = tutorials.map(([title, video, thumbnail], index) => ({
  id: String(index + 1),
  title,
  date: 'May 11, 2025',
  videoUrl: `${folder}${video}.mp4`,
  thumbnailIcon: `${folder}thumbnails+new/${thumbnail}.png`,
}));

/** Examples for a short shelf: the first four tutorials, then the same four in another order. */
export const videoRecords = [0, 1, 2, 3, 0, 2, 3, 1].flatMap((tutorial, index) => {
  const record = tutorialVideoList[tutorial];
  return record ? [{ ...record, id: String(index + 1) }] : [];
});
