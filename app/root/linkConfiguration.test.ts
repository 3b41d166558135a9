import { awaitConsent, endConsent } from '#/features/onboarding/state/consent';
import { clearAuthTokens } from '#/services/session';
import { closeHome, openHomePage, showAtEntry } from '#/shell/homeGate';
import { followableLink } from './linkConfiguration';

const mockOpen = jest.fn();
let mockIsShown = false;
jest.mock('#/shell/navigation', () => ({
  navigateWithReset: jest.fn(),
  navigateWithStack: (...args: unknown[]) => mockOpen(...args),
  navigationRef: { isReady: () => mockIsShown },
}));

const nobody = {};
const applicant = { user: { id: 1 } };
const trader = { user: { id: 2 }, isAuthorizedToTrade: true };
let mockPerson: object;
let mockApplication: object;
jest.mock('./store', () => ({
  store: { getState: () => ({ auth: mockPerson, onboarding: { activeApplication: mockApplication } }) },
}));

const DEPOSIT = 'vivadozed://depositeFund';
const LOGIN = 'vivadozed://auth/login';
const DOCUMENTS = 'vivadozed://auth/digilockerStatus';

beforeEach(() => {
  closeHome();
  mockOpen.mockClear();
  mockIsShown = false;
  mockPerson = nobody;
  mockApplication = { appId: '7' };
});

test.each([
  ['https://vivadozed/auth/login', LOGIN],
  ['vivadozed://any/where?next=%3Flogin%3D1', LOGIN],
  ['vivadozed://', undefined],
  ['https://vivadozed', undefined],
  ['https://vivadozed/auth/login/', LOGIN],
  ['vivadozed://home/Reports', undefined],
  ['vivadozed://auth/login?a=%E0%A4%A', undefined],
  ['', undefined],
  [null, undefined],
])('the address %s leads to %s', (address, link) => {
  expect(followableLink(address)).toBe(link);
});

test.each([
  ['somebody new', nobody, false, [LOGIN]],
  ['somebody who is signing up', nobody, true, []],
  ['an applicant at the start', applicant, false, [DOCUMENTS]],
  ['an applicant who fills in the form', applicant, true, []],
  ['a trader at the start', trader, false, []],
  ['a trader with an order', trader, true, []],
])('%s follows only what concerns them', (_, person, isShown, followed) => {
  mockPerson = person;
  mockIsShown = isShown;
  const links = [
    'vivadozed://login',
    'vivadozed://digilockerStatus',
    'vivadozed://login?digilockerStatus=done',
  ];
  expect([...new Set(links.map(followableLink).filter(Boolean))]).toEqual(followed);
});

test.each([
  ['the questionnaire opens', endConsent],
  ['the session ends', clearAuthTokens],
  [
    'another application is opened, as by the next person',
    () => {
      mockApplication = { appId: '8' };
    },
  ],
])('whoever was asked for their documents is brought back until %s', (_, end) => {
  mockIsShown = true;
  mockPerson = applicant;
  awaitConsent('7');
  expect(followableLink(DOCUMENTS)).toBe(DOCUMENTS);
  end();
  expect(followableLink(DOCUMENTS)).toBeUndefined();
});

test.each(['?', '&a'])('a long address full of "%s" is read at once', (part) => {
  const start = performance.now();
  const address = `vivadozed://${'/'.repeat(100_000)}login?${part.repeat(100_000)}`;
  expect(followableLink(address)).toBe(LOGIN);
  expect(performance.now() - start).toBeLessThan(2000);
});

test('a link to the signed-in screens waits until the person has passed the gate', () => {
  for (const way of ['vivadozed:///home/depositeFund/', 'https://vivadozed/home/depositeFund/?a=1', DEPOSIT])
    expect(followableLink(way)).toBeUndefined();
  openHomePage();
  expect(mockOpen).toHaveBeenCalledWith('Home', ['Tab', 'DepositFunds']);
  expect(followableLink(DEPOSIT)).toBe('vivadozed://home/depositeFund');
});

test('a return address of the payment provider leads to the payments, never to the form for another one', () => {
  showAtEntry(() => ({ name: 'FundingHistory' }));
  for (const way of ['depositeFund?success=false', 'home/depositeFund/?id=7&success=false&b=1']) {
    expect(followableLink(`vivadozed://${way}`)).toBeUndefined();
    openHomePage();
    const history = { name: 'FundingHistory', params: { success: 'false' } };
    expect(mockOpen).toHaveBeenLastCalledWith('Home', ['Tab', history]);
    expect(followableLink(`vivadozed://${way}`)).toBe('vivadozed://home/fundingHistory?success=false');
    closeHome();
  }
  expect(followableLink('vivadozed://depositeFund?success=truely')).toBeUndefined();
  openHomePage();
  expect(mockOpen).toHaveBeenLastCalledWith('Home', ['Tab', { name: 'FundingHistory' }]);
  showAtEntry(() => undefined);
});

test('the end of the session closes the gate again, and nobody inherits a link that waited', () => {
  openHomePage();
  clearAuthTokens();
  expect(followableLink(DEPOSIT)).toBeUndefined();
  clearAuthTokens();
  openHomePage();
  expect(mockOpen).toHaveBeenLastCalledWith('Home', ['Tab']);
});
