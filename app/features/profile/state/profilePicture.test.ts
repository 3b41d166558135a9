import { blankTokens, setAuthTokens, updateAuthTokens } from '#/services/tokens';
import { webToken } from '../../../../tests/transport';
import { fetchUserProfileImage } from './profilePicture';

test('a picture that is refused while its credential is replaced is asked for once more', async () => {
  setAuthTokens({ ...blankTokens(), accessToken: webToken(900), middleWareAuthAccessToken: 'old' });
  const sent: unknown[] = [];
  globalThis.fetch = jest.fn(async (_address, init) => {
    sent.push(new Headers(init?.headers).get('Authorization'));
    updateAuthTokens({ middleWareAuthAccessToken: 'new' });
    return new Response('picture', { status: sent.length === 1 ? 401 : 200 });
  });
  await fetchUserProfileImage('7');
  expect(sent).toEqual(['Bearer old', 'Bearer new']);
});
