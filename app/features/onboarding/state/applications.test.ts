import '#/root/store';
import { startNewSession } from '#/services/session';
import { blankTokens, setAuthTokens } from '#/services/tokens';
import { stubTransport } from '../../../../tests/transport';
import { checkExistingApplication } from './applications';

test.each<[unknown, boolean]>([
  [{ status: true, applications: [] }, true],
  [{ status: true, applications: null }, true],
  [null, false],
  [{}, false],
  [{ status: 'ok' }, false],
  [{ status: false, applications: [] }, false],
  [{ status: true, applications: {} }, false],
  [{ status: true, applications: [null] }, false],
  [{ status: true, applications: [{ id: 7 }] }, false],
  [{ status: true, applications: [{ status: 'in_progress' }] }, false],
])('the list %j lets a new application begin: %s', async (list, begins) => {
  startNewSession();
  setAuthTokens({ ...blankTokens(), accessToken: 'a', refreshToken: 'r' });
  const calls = stubTransport(({ path }) => ({
    status: 200,
    body: path.endsWith('applications/list')
      ? list
      : { status: true, branches: [{ id: 5 }], application: { id: 8 } },
  }));
  await Promise.all([checkExistingApplication(), checkExistingApplication()]);
  expect(calls.filter(({ path }) => path.endsWith('applications/create'))).toHaveLength(begins ? 1 : 0);
});
