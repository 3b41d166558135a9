import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { writeEntry } from '#/platform/keychain';
import { store } from '#/root/store';
import { clearAuthTokens } from '#/services/session';
import { mayEnterHome } from '#/shell/homeGate';
import { useGate } from './useGate';

jest.mock('#/shell/navigation', () => ({ navigateWithReset: jest.fn(), navigateWithStack: jest.fn() }));

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('a finger opens the app, unless the session has ended under the question', async () => {
  await writeEntry('KSO_BIOMETRIC_USER', { username: '7', secret: 'x' });
  localStorage.setItem('device-key-pair', 'key');
  const { result } = renderHook(() => useGate(), { wrapper });

  await act(() => result.current.letIn('7'));
  expect(mayEnterHome()).toBe(true);

  await act(async () => {
    const answer = result.current.letIn('7');
    clearAuthTokens();
    await answer;
  });
  expect(mayEnterHome()).toBe(false);
});
