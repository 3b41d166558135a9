import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { restartApp } from '#/platform/updates';
import { ErrorBoundary } from './ErrorBoundary';
import { AppFailure } from './FailureViews';

jest.mock('#/platform/updates', () => ({
  restartApp: jest.fn(() => Promise.reject(new Error('development'))),
}));

let isBroken = true;
function Content() {
  if (isBroken) throw new Error('a null among the quotes');
  return <Text>Quotes</Text>;
}

test('an app that can’t be drawn offers to start again', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  render(
    <ErrorBoundary Fallback={AppFailure}>
      <Content />
    </ErrorBoundary>,
  );
  screen.getByText('Something went wrong. Try again!');
  isBroken = false;
  fireEvent.press(screen.getByRole('button', { name: 'Restart App' }));
  expect(restartApp).toHaveBeenCalled();
  await screen.findByText('Quotes');
});
