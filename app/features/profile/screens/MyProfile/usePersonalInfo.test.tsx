import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '#/root/store';
import { blankTokens, setAuthTokens } from '#/services/tokens';
import { MediaInfo } from '#/shell/mediaInfo';
import { ToastHolder } from '#/shell/toast';
import { stubTransport, webToken } from '../../../../../tests/transport';
import { usePersonalInfo } from './usePersonalInfo';

jest.mock('@react-navigation/native', () => {
  const { useEffect } = jest.requireActual('react');
  return { useFocusEffect: (effect: () => void) => useEffect(effect, [effect]) };
});
jest.mock('#/shell/navigation', () => ({ navigateWithReset: jest.fn() }));
jest.mock('#/platform/upload', () => ({ filePart: async ({ name }: { name: string }) => name }));
const toast = jest.fn();
ToastHolder.setToast({ toastWithType: toast, toastLifecycle: jest.fn(), clearToast: jest.fn() });

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const photo = (name: string) => new MediaInfo(name, `file:///${name}`, 'image/png', 5, name);

test('a chosen picture shows at once, and is said to be saved once, on however many screens', async () => {
  setAuthTokens({ ...blankTokens(), accessToken: webToken(900), refreshToken: 'r' });
  const pictures: Response[] = [new Response('', { status: 404 }), new Response('', { status: 404 })];
  globalThis.fetch = jest.fn(async () => pictures.pop() ?? Response.error());
  const calls = stubTransport(({ method }) => ({
    status: 200,
    body: method === 'post' ? 'saved' : { userId: '7' },
  }));
  const below = renderHook(usePersonalInfo, { wrapper });
  const { result } = renderHook(usePersonalInfo, { wrapper });
  await waitFor(() => expect(result.current.personalInfo.userId).toBe(7));
  expect(result.current.profileImage).toBeUndefined();

  act(() => result.current.onSelectedMedia([photo('a.png'), photo('b.png')]));
  expect(result.current.profileImage).toBe('file:///a.png');
  await waitFor(() => expect(toast).toHaveBeenCalled());
  await waitFor(() => expect(calls.at(-1)?.path).toBe('user/info'));
  expect(below.result.current.isLoading).toBe(false);
  expect(toast.mock.calls).toMatchObject([
    [{ message: 'Your profile picture has been successfully updated' }],
  ]);
  const upload = calls.find(({ method }) => method === 'post');
  expect(upload?.path).toBe('v1/avatars/users/7');
  expect((upload?.body as FormData | undefined)?.getAll('image')).toEqual(['a.png']);
});
