import { nonResidentForm, residentForm } from '../../../../sandbox/opening/forms';
import {
  type AnswerSet,
  generateDigiLockerAnswerSet,
  hideFields,
  isDocumentedBy,
  setDefaultValues,
} from './answerSets';
import { AadharDetail, PanDetails } from './digilocker';
import { FormResponse } from './formRecord';

const read = (form: object) => FormResponse.withInit(structuredClone({ status: true, form }));
const { questionList } = read(residentForm);
const identifiers = new Map(questionList.map(({ getId, systemIdentifier }) => [getId, systemIdentifier]));

/** A set by system identifier, options by theirs. */
const named = (set: AnswerSet) =>
  Object.fromEntries(
    Object.entries(set).map(([id, { answer }]) => {
      const options = questionList.flatMap(({ questionOptions }) => questionOptions);
      const option = options.find(({ optionId }) => optionId === answer);
      return [identifiers.get(id)?.replace('applicant.primary.', ''), option?.systemIdentifier ?? answer];
    }),
  );

const prefill = (pan: object, address: object = {}, savedIds: string[] = []) =>
  named(
    generateDigiLockerAnswerSet(
      PanDetails.withInit(pan),
      AadharDetail.withInit({ uid: 'XXXXXXXX1234', split_address: address }),
      questionList,
      savedIds,
    ),
  );

test.each([
  ['  Mohan   Rao ', 'Mohan', 'Rao'],
  ['Mohan', 'Mohan', undefined],
  ['Mohan Kumar Lal Rao', 'Mohan Kumar Lal', 'Rao'],
  ['', undefined, undefined],
])('the father’s name %j is taken apart', (father_name, firstName, lastName) => {
  const set = prefill({ father_name });
  expect([set['father.name.first'], set['father.name.last']]).toEqual([firstName, lastName]);
});

test.each([
  ['M', 'primary-gender-male'],
  ['Male', 'primary-gender-male'],
  ['f', 'primary-gender-female'],
  ['FEMALE', 'primary-gender-female'],
  ['T', undefined],
  ['', undefined],
])('the gender %j of the documents chooses %s', (gender, option) => {
  expect(prefill({ gender }).gender).toBe(option);
});

test('a date that is none answers nothing; an address is cut into two lines', () => {
  expect(prefill({ date_of_birth: '07/03/1990' }).dob).toBe('03/07/1990');
  expect(prefill({ date_of_birth: '31/02/1990' }).dob).toBeUndefined();
  const set = prefill({}, { address_line: '7 units', state: [['Kerala']], city: [], country: ['IN', 'IND'] });
  expect(set).toMatchObject({
    'address.home.line.1': '7 un',
    'address.home.line.2': 'its',
    'address.home.region': 'Kerala',
    'address.home.country': 'IND',
  });
  expect(set).not.toHaveProperty(['address.home.city']);
});

test('of a name or an address the documents know all or nothing', () => {
  const isDocumented = isDocumentedBy(
    PanDetails.withInit({ first_name: 'ASHA', last_name: 'RAO', gender: 'T' }),
    AadharDetail.withInit({ split_address: { city: ['Kochi'] } }),
  );
  const parts = ['name.first', 'name.middle', 'father.name.first', 'address.home.zip', 'gender', 'dob'];
  const known = parts.filter((part) => isDocumented({ systemIdentifier: `applicant.primary.${part}` }));
  expect(known).toEqual(['name.first', 'name.middle', 'address.home.zip']);
});

test('saved answers stay, whatever the documents say', () => {
  const idOf = (identifier: string) =>
    questionList.find(({ systemIdentifier }) => systemIdentifier === `applicant.primary.${identifier}`)
      ?.getId ?? '';
  const set = prefill({ first_name: 'Asha', father_name: 'Mohan Rao' }, {}, [
    idOf('name.first'),
    idOf('father.name.first'),
  ]);
  expect(set).toMatchObject({ 'father.name.last': 'Rao' });
  expect(set).not.toHaveProperty(['name.first']);
  expect(set).not.toHaveProperty(['father.name.first']);
});

test('each form hides what its way doesn’t need, and answers it', () => {
  const shownOf = (answer: FormResponse, isDigiLocker: boolean) => {
    hideFields(isDigiLocker, answer.getData);
    return answer.questionList
      .filter(({ isHidden }) => !isHidden)
      .map(({ systemIdentifier }) => systemIdentifier);
  };
  const national = 'applicant.primary.document.id.national.number';
  const panFile = 'applicant.primary.document.id.photo-id.front.image';
  const manual = shownOf(read(residentForm), false);
  const documented = shownOf(read(residentForm), true);
  expect(manual.filter((name) => name === national)).toHaveLength(1);
  expect([manual.includes(panFile), documented.includes(panFile)]).toEqual([true, false]);
  expect(shownOf(read(nonResidentForm), false)).toContain(national);

  expect(named(setDefaultValues(questionList, [], true, false))['document.id.type']).toBe('pancard');
  expect(named(setDefaultValues(questionList, [], true, true))).not.toHaveProperty(['document.id.type']);
  const abroad = read(nonResidentForm).questionList;
  const passports = Object.values(setDefaultValues(abroad)).map(({ answer }) => answer);
  const options = abroad.flatMap(({ questionOptions }) => questionOptions);
  expect(passports.every((id) => options.some(({ optionId }) => optionId === id))).toBe(true);
});
