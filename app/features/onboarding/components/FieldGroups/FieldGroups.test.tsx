import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { isFileAnswer } from '#/features/onboarding/state/answerEntries';
import { FieldSelectors } from '#/features/onboarding/state/fieldGroups';
import { OnboardingActions } from '#/features/onboarding/state/onboardingSlice';
import { signaturesDrawn } from '#/features/onboarding/state/signatures';
import { store } from '#/root/store';
import { connectOpeningService, loadApplication, loadForm } from '../../../../../tests/openingService';
import { BackgroundDetailSectionList } from './BackgroundDetailSectionList';
import { PersonalInfoSectionList } from './PersonalInfoSectionList';

// Resolves at once with a fixed text, which the signature test then expects as the uri of the
// file.
jest.mock('#/platform/capture', () => ({ captureText: async () => 'the picture' }));

async function show(list: ReactElement) {
  // The application and its form have to be in the store before the list is rendered, since the
  // sections look up their questions there.
  await loadApplication(connectOpeningService().application);
  await loadForm('200');
  render(<Provider store={store}>{list}</Provider>);
}
const header = (name: string) => screen.getByRole('button', { name });
/**
 * The header's handler waits for signaturesDrawn before it opens anything, so the press needs an
 * awaited act.
 */
const press = (name: string) => act(async () => fireEvent.press(header(name)));

test('the last open section of the personal questions can be folded away, that of the background can’t', async () => {
  await show(<PersonalInfoSectionList />);
  screen.getByLabelText('First Name');
  await press('Your Address');
  screen.getByLabelText('PIN Code');
  expect(screen.queryByLabelText('First Name')).toBeNull();
  // A second press on the same header closes the section, and no other one opens in its place.
  await press('Your Address');
  expect(screen.queryByLabelText('PIN Code')).toBeNull();
  screen.unmount();

  await show(<BackgroundDetailSectionList />);
  await press('Background Details');
  // The pressed section was the open one already, so its signature field must still be there.
  screen.getByLabelText('Enter your name for signature');
});

test('a typed signature is that of the tax form too', async () => {
  await show(<BackgroundDetailSectionList />);
  const { SignatureImage = '', BeneficialSignPhoto = '' } = FieldSelectors.getFieldIds(store.getState());
  fireEvent.changeText(screen.getByLabelText('Enter your name for signature'), 'Asha Rao');
  // The typed name becomes a picture some time after the last letter; the answers are read once
  // that is done.
  await act(signaturesDrawn);
  for (const id of [SignatureImage, BeneficialSignPhoto]) {
    const answer = store.getState().onboarding.answerData[id]?.answer;
    // An answer that isn't a file leaves `file` undefined, and the expectations below fail.
    const [file] = isFileAnswer(answer) ? answer : [];
    expect(file).toMatchObject({ uri: 'the picture', type: 'image/png' });
    expect(file?.name).toMatch(/^digital-signature_\d{4}-\d\d-\d\d\.png$/);
  }
  // An error on the signature's own question has to show up at the pad, though no form field
  // stands for it.
  const refusal = { field: SignatureImage, error: 'Too small' };
  act(() => void store.dispatch(OnboardingActions.updatedUIErrorForField(refusal)));
  await waitFor(() => screen.getByText('Too small'));
});
