import type * as Links from './externalLinks';

const openOnDevice = jest.fn();
const navigate = jest.fn();

function load(platform: string, settings: Record<string, string> = {}): typeof Links {
  jest.resetModules();
  jest.doMock('#/platform/device', () => ({ ...jest.requireActual('#/platform/device'), platform }));
  jest.doMock('#/platform/settings', () => ({ settings }));
  jest.doMock('#/platform/links', () => ({ open: openOnDevice }));
  jest.doMock('#/shell/navigation', () => ({ navigateWithParam: navigate }));
  return require('./externalLinks');
}

beforeEach(() => jest.resetAllMocks());

test.each([
  ['web', 'url', 'example.com/a', 'https://example.com/a'],
  ['web', 'url', 'http://example.com', 'http://example.com'],
  ['ios', 'phone', '+91 22', 'telprompt:+91 22'],
  ['android', 'phone', '+91 22', 'tel:+91 22'],
  ['ios', 'email', 'help@example.com', 'mailto:help@example.com'],
  ['ios', 'pdf', 'https://example.com/a.pdf', 'https://example.com/a.pdf'],
] as const)('on %s the %s link %s is %s', (platform, channel, value, finalValue) => {
  const { updateExternalBrowserValue } = load(platform);
  expect(updateExternalBrowserValue(channel, 'other', { value, title: 'T' })).toEqual({
    finalValue,
    title: 'T',
  });
});

test('a web page opens in the app, everything else on the device, and nothing where there is no address', async () => {
  const { openExternalBrowser } = load('ios', { TNC_URL: 'https://example.com/terms' });
  await openExternalBrowser('url', 'terms');
  expect(navigate).toHaveBeenCalledWith('WebViewScreen', {
    url: 'https://example.com/terms',
    title: 'Terms & Conditions',
  });
  openOnDevice.mockRejectedValue(new Error('No app for it'));
  await openExternalBrowser('pdf', 'terms');
  await openExternalBrowser('pdf', 'privacy');
  expect(openOnDevice.mock.calls).toEqual([['https://example.com/terms']]);
});

test.each([
  ['android', 'https://play.example/store/apps/details?id=com.a'],
  ['ios', 'https://apps.example/in/app/id7'],
  ['web', 'https://apps.example/in/app/id7'],
])('the store listing of %s is %s', async (platform, address) => {
  const settings = {
    APP_BUNDLE_ID: 'com.a',
    APPLE_APP_ID: '7',
    APP_STORE_URL: 'https://apps.example',
    PLAY_STORE_URL: 'https://play.example',
  };
  await load(platform, settings).openStoreListing();
  expect(openOnDevice).toHaveBeenCalledWith(address);
});
