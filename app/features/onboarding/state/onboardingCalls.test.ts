import { store } from '#/root/store';
import { startNewSession } from '#/services/session';
import { blankTokens, setAuthTokens } from '#/services/tokens';
import { stubTransport } from '../../../../tests/transport';
import { OnboardingActions } from './onboardingSlice';
import { SubmitAnswerModel } from './requests';

const { branchListRequest, getCountryRequest } = OnboardingActions;

beforeEach(() => {
  startNewSession();
  setAuthTokens({ ...blankTokens(), accessToken: 'a', refreshToken: 'r' });
});

test.each([
  [{ status: false, branches: [{ id: 5 }] }, branchListRequest()],
  [{ status: true, branches: [] }, branchListRequest()],
  [{ status: false, countries: [] }, getCountryRequest()],
])('a call that is answered with %j has failed', async (body, call) => {
  stubTransport(() => ({ status: 200, body }));
  expect(await store.dispatch(call as ReturnType<typeof branchListRequest>)).toHaveProperty('error');
});

test.each([
  [
    { status: 'fail', messages: { data: ['Write it as on your passport'] } },
    ['Write it as on your passport'],
  ],
  [{ status: false }, []],
  [{ status: 'fail', message: 'The answer was refused' }, []],
])('an answer to which %j is said is not saved', async (body, messages) => {
  stubTransport(() => ({ status: 200, body }));
  store.dispatch(OnboardingActions.startSubmitAnswer(1));
  await store.dispatch(OnboardingActions.submitAnswerRequest(SubmitAnswerModel.getObject('7', '21', 'Rose')));
  expect(store.getState().onboarding).toMatchObject({
    isSubmitSuccess: false,
    savedIds: [],
    failedSubmittedAnswerData: { 21: messages },
  });
});
