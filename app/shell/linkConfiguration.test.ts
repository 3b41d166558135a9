import { clearAuthTokens } from '#/services/session';
import { closeHome, openHomePage } from './homeGate';
import { followableLink } from './linkConfiguration';

const mockOpen = jest.fn();
jest.mock('#/shell/navigation', () => ({
  navigateWithReset: jest.fn(),
  navigateWithStack: (...args: unknown[]) => mockOpen(...args),
}));

const DEPOSIT = 'vivadozed://depositeFund?success=true';

beforeEach(() => {
  closeHome();
  mockOpen.mockClear();
});

test.each([
  ['vivadozed://digilockerStatus', 'vivadozed://auth/digilockerStatus'],
  ['https://vivadozed/auth/login', 'vivadozed://auth/login'],
  ['vivadozed://login?digilockerStatus=done', 'vivadozed://auth/digilockerStatus'],
  ['vivadozed://any/where?next=%3Flogin%3D1', 'vivadozed://auth/login'],
  ['vivadozed://', undefined],
  ['https://vivadozed', undefined],
  ['https://vivadozed/auth/login/', 'vivadozed://auth/login'],
  ['vivadozed://home/Reports', undefined],
  ['vivadozed://auth/login?a=%E0%A4%A', undefined],
  ['', undefined],
  [null, undefined],
])('the address %s leads to %s', (address, link) => {
  expect(followableLink(address)).toBe(link);
});

test.each(['?', '&a'])('a long address full of "%s" is read at once', (part) => {
  const start = performance.now();
  const address = `vivadozed://${'/'.repeat(100_000)}login?${part.repeat(100_000)}`;
  expect(followableLink(address)).toBe('vivadozed://auth/login');
  expect(performance.now() - start).toBeLessThan(2000);
});

test('a link to the signed-in screens waits until the person has passed the gate', () => {
  for (const way of ['vivadozed:///home/depositeFund/', 'https://vivadozed/home/depositeFund/?a=1', DEPOSIT])
    expect(followableLink(way)).toBeUndefined();
  openHomePage();
  expect(mockOpen).toHaveBeenCalledWith('Home', ['Tab', 'DepositFunds']);
  expect(followableLink(DEPOSIT)).toBe('vivadozed://home/depositeFund');
});

test('the end of the session closes the gate again, and nobody inherits a link that waited', () => {
  openHomePage();
  clearAuthTokens();
  expect(followableLink(DEPOSIT)).toBeUndefined();
  clearAuthTokens();
  openHomePage();
  expect(mockOpen).toHaveBeenLastCalledWith('Home', ['Tab']);
});
