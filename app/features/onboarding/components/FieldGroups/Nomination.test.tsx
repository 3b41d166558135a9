/*
 * Plays through naming nominees against the real store and a service that is connected anew for
 * each test. One test enters them by hand and watches the shares and the answers; the other starts
 * from answers that the service holds already. Answers are looked up by the identifiers of
 * questions and options, since the ids belong to the form.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { OnboardingSelectors } from '#/features/onboarding/state/onboardingSelectors';
import { store } from '#/root/store';
import { connectOpeningService, loadApplication, loadForm } from '../../../../../tests/openingService';
import { NominationDetails } from './NominationDetails';

const heir = 'application.tod.beneficiary';
/**
 * A test can fill it through `keep` before `show` loads it into the store; what is kept later
 * isn't loaded.
 */
let service: ReturnType<typeof connectOpeningService>;

beforeEach(() => {
  service = connectOpeningService();
});

const questionOf = (identifier: string, index = 0) => {
  // Several questions can share an identifier, so the index picks among them: the name with index
  // 1 is that of the second nominee.
  const found = OnboardingSelectors.getQuestionList(store.getState()).filter(
    ({ systemIdentifier }) => systemIdentifier === identifier,
  )[index];
  // Throws, so that a misspelt identifier can't pass for a question without an answer.
  if (!found) throw new Error(`no question ${identifier}`);
  return found;
};
const optionOf = (identifier: string, option: string) =>
  questionOf(identifier).questionOptions.find(({ systemIdentifier }) => systemIdentifier === option)
    ?.optionId;
const answer = (identifier: string, index = 0) =>
  store.getState().onboarding.answerData[questionOf(identifier, index).getId]?.answer;

/** Lets the service hold an answer: a text, or an option by its identifier. */
function keep(identifier: string, value: string, index = 0) {
  const { answers, form } = service.application;
  const question = form.questions.filter(({ system_identifier }) => system_identifier === identifier)[index];
  const option = question?.options.find(({ system_identifier }) => system_identifier === value)?.id;
  // A value that names an option is kept as that option's id with empty data, as with 'spouse';
  // 'Ravi' names none and is kept as text.
  if (question) answers.set(question.id, { id: question.id, data: option ? '' : value, option });
}

async function show() {
  await loadApplication(service.application);
  await loadForm();
  render(
    <Provider store={store}>
      <NominationDetails />
    </Provider>,
  );
}

const press = (name: string) => fireEvent.press(screen.getByText(name));
const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);
/**
 * Needs the form of that nominee to be open, as the labels carry the number.
 */
const enter = (number: number, name: string, share: string) => {
  type(`Name of Nominee ${number}`, name);
  type(`Share of Nominee ${number} (%)`, share);
  press('Save');
};

test('takes nominees one after the other, up to the whole', async () => {
  await show();
  press('Yes');
  // No share has been entered yet, so it reads as not a number and is refused.
  press('Save');
  screen.getByText('Invalid share percentage');
  enter(1, 'Ravi', '60');
  // The first has to go before nobody can be named.
  press('No');
  // With a nominee in the list the choice is disabled, so the press on 'No' must change nothing.
  expect(answer('application.tod.opt-in')).toBe(optionOf('application.tod.opt-in', 'nominate'));

  press('Add More');
  // Ravi's 60 leaves 40, so 41 is refused with that limit in the message, and 40 is taken.
  enter(2, 'Meera', '41');
  screen.getByText('Invalid share percentage, it should be less than or equal to 40');
  enter(2, 'Meera', '40');
  screen.getByText('2.');
  // 60 and 40 make the whole: nothing remains, so the button goes, and the question for a third
  // nominee is answered with no.
  expect(screen.queryByText('Add More')).toBeNull();
  expect(answer(`${heir}.3.add`)).toBe(optionOf(`${heir}.3.add`, 'no'));

  // Meera was never saved at the service, so this removal plays out in the store alone.
  fireEvent.press(screen.getByLabelText('Delete Meera'));
  expect(screen.queryByText('Meera')).toBeNull();
  expect(answer(`${heir}.1.name.legal`, 1)).toBeUndefined();
  expect(answer(`${heir}.2.add`)).toBe(optionOf(`${heir}.2.add`, 'no'));
});

test('shows the nominees that the service knows, and takes the last one back there', async () => {
  keep('application.tod.opt-in', 'nominate');
  keep(`${heir}.1.name.legal`, 'Ravi');
  keep(`${heir}.1.relationship`, 'spouse');
  keep(`${heir}.1.share-percent`, '60');
  keep(`${heir}.2.add`, 'yes');
  keep(`${heir}.1.name.legal`, 'Meera', 1);
  keep(`${heir}.1.share-percent`, '40', 1);
  // The hook goes by this answer to tell whether a later nominee is held by the service, so it has
  // to be kept for Meera to be taken back there.
  keep(`${heir}.2.is-minor`, 'no');
  await show();
  screen.getByText('Spouse');
  await act(async () => fireEvent.press(screen.getByLabelText('Delete Meera')));
  // The deletions and the new 'no' reach the service one after the other. The comparison is of the
  // whole record, so an answer of Meera's left behind would fail it.
  await waitFor(() =>
    expect(service.application.told).toEqual({
      'application.tod.opt-in': 'nominate',
      [`${heir}.1.name.legal`]: 'Ravi',
      [`${heir}.1.relationship`]: 'spouse',
      [`${heir}.1.share-percent`]: '60',
      [`${heir}.2.add`]: 'no',
    }),
  );
  fireEvent.press(screen.getByLabelText('Delete Ravi'));
  // The form for the first nominee returns after a short delay, so it is waited for.
  await screen.findByLabelText('Name of Nominee 1');
});
