import { Hono } from 'hono';
import { OnboardingActions } from '#/features/onboarding/state/onboardingSlice';
import { DETAIL_RELATIONS, FORM_RELATIONS } from '#/features/onboarding/state/relations';
import { IdFormModel } from '#/features/onboarding/state/requests';
import { store } from '#/root/store';
import { startNewSession } from '#/services/session';
import { blankTokens, setAuthTokens } from '#/services/tokens';
import { opening } from '../sandbox/services/opening';
import { users } from '../sandbox/services/users';
import { type Person, World } from '../sandbox/world';
import { stubTransport } from './transport';

/**
 * Signs somebody in whose application is open, and sends every call to the sandbox's account-opening service, without a
 * network between. An answer waits for what `holdUp` gives for its path.
 */
export function connectOpeningService(holdUp: (path: string) => Promise<void> | undefined = () => undefined) {
  startNewSession();
  const world = new World();
  const person = world.personBy('priya@example.test') as Person;
  const accessToken = world.tokens.issue(person.id, 'access').token;
  setAuthTokens({ ...blankTokens(), accessToken, refreshToken: 'r' });
  const service = new Hono().route('/', users(world)).route('/', opening(world));
  stubTransport(async ({ method, path, headers, body }) => {
    const waitsFor = holdUp(path);
    const isForm = body instanceof FormData;
    const { 'content-type': type, ...others } = headers;
    const answer = await service.request(`/${path}`, {
      method,
      headers: isForm ? others : { ...others, 'content-type': 'application/json' },
      body: isForm ? body : body ? JSON.stringify(body) : undefined,
    });
    await waitsFor;
    return { status: answer.status, body: await answer.json() };
  });
  const [application] = world.opening.of(person);
  if (!application) throw new Error('no application');
  return { world, person, application };
}

export const loadApplication = ({ id }: { id: number }) =>
  store.dispatch(
    OnboardingActions.singleApplicationDetailRequest(IdFormModel.getObject(DETAIL_RELATIONS, String(id))),
  );

export const loadForm = (id = '210') =>
  store.dispatch(OnboardingActions.formListRequest(IdFormModel.getObject(FORM_RELATIONS, '', id)));
