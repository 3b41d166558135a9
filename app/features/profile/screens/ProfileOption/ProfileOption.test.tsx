import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { MiddleWareAuthenticateTokenResponse } from '#/features/signin/state/answers';
import { AuthActions } from '#/features/signin/state/authSlice';
import { setColorScheme } from '#/platform/colorScheme';
import { store } from '#/root/store';
import { resetAuth } from '#/services/store';
import { isLoggedIn, updateAuthTokens } from '#/services/tokens';
import { savePdfToDevice } from '#/shell/downloads';
import { Svgs } from '#/shell/icons';
import { navigateWithReset } from '#/shell/navigation';
import { AppRoute } from '#/shell/routes';
import { stubTransport, webToken } from '../../../../../tests/transport';
import { ProfileOption } from './ProfileOption';

jest.mock('#/shell/navigation', () => ({ navigateWithReset: jest.fn(), navigateWithParam: jest.fn() }));
jest.mock('#/shell/downloads', () => ({ savePdfToDevice: jest.fn() }));
jest.mock('#/platform/colorScheme', () => ({ setColorScheme: jest.fn() }));

type Route = Parameters<typeof ProfileOption>[0]['routeName'];

const show = (...routes: Route[]) =>
  render(
    <Provider store={store}>
      {routes.map((routeName) => (
        <ProfileOption
          key={routeName}
          buttonTitle={routeName}
          icon={Svgs.DocumentIcon}
          routeName={routeName}
        />
      ))}
    </Provider>,
  );

beforeEach(() => {
  const response = new MiddleWareAuthenticateTokenResponse();
  store.dispatch(AuthActions.middlewareAuthenticateToken.fulfilled({ response, request: '' }, '', ''));
  updateAuthTokens({ accessToken: webToken(900), refreshToken: 'r' });
});

test('the menus end the session of somebody who may not trade', async () => {
  show(AppRoute.FUNDS, AppRoute.SETTINGS);
  expect(isLoggedIn()).toBe(true);
  act(() => {
    store.dispatch(resetAuth());
  });
  expect(isLoggedIn()).toBe(false);
  expect(navigateWithReset).toHaveBeenCalledWith(AppRoute.AUTH, AppRoute.SIGN_IN);
});

test('the form of the oldest application is saved, once at a time', async () => {
  const calls = stubTransport(({ path }) =>
    path.endsWith('list')
      ? {
          status: 200,
          body: { status: 'success', applications: ['12', '13'].map((id) => ({ id, status: 'approved' })) },
        }
      : { status: 200, body: new Blob(['%PDF']) },
  );
  show(AppRoute.DOWNLOAD_APPLICATION, AppRoute.SIGN_W8);
  expect(calls).toEqual([]);
  const button = screen.getByRole('button', { name: AppRoute.DOWNLOAD_APPLICATION });
  fireEvent.press(button);
  expect(button).toBeDisabled();
  screen.getByLabelText('Loading');
  await waitFor(() => expect(savePdfToDevice).toHaveBeenCalledWith(expect.any(Blob), '12.pdf'));
  await waitFor(() => expect(button).toBeEnabled());
  expect(calls).toMatchObject([{}, { body: { application_id: 12 } }]);
});

test('the switch turns the device’s controls dark, and light again', () => {
  show(AppRoute.DARK_MODE);
  const control = screen.getByRole('switch');
  fireEvent(control, 'valueChange', true);
  fireEvent(control, 'valueChange', false);
  expect(jest.mocked(setColorScheme).mock.calls).toEqual([['dark'], ['light']]);
});
