/*
 * Checks against one sample form how names turn into question ids, when the nominee page counts as
 * filled and which changed answers are to be sent. The ids are looked up once from the sample and
 * the fixtures are written by name, so no id is spelled out here. The cases build on one another:
 * a base for each nominee is spread into larger sets, to which shares are added or in which single
 * answers are replaced.
 */
import { SampleFormData } from '../../../../sandbox/opening/sampleForm';
import type { AnswerMap, AnswerValue } from './answerEntries';
import { fetchDynamicFieldIds, fetchOtherDetails, isFormFilled } from './fieldGroups';
import { type FieldGroup, FieldMapper, type FieldName, fieldIdsOf } from './fieldNames';
import { FormResponse } from './formRecord';

const { questionList } = FormResponse.withInit(SampleFormData);
const fieldIds = fieldIdsOf(questionList);
const idOf = (name: FieldName) => fieldIds[name] ?? '';
const questionOf = (name: FieldName) => questionList.find(({ queId }) => queId === idOf(name));
/**
 * Built the same way as in `getFields`, but without a store: a name that the form lacks becomes an
 * empty id and keeps its place in the group.
 */
const fieldMapper = Object.fromEntries(
  Object.entries(FieldMapper).map(([group, names]) => [group, names.map(idOf)]),
) as Record<FieldGroup, string[]>;
const fields = { fieldIds, fieldMapper };

/**
 * Every answer is entered as MODIFIED, so a test that needs a saved one has to replace the entry.
 */
const answers = (given: Partial<Record<FieldName, AnswerValue>>): AnswerMap =>
  Object.fromEntries(
    Object.entries(given).map(([name, answer]) => [idOf(name as FieldName), { answer, type: 'MODIFIED' }]),
  );

test('a name leads to its question, whatever others are called alike', () => {
  expect(questionOf('NomineeOneName')?.label).toBe('Name of Nominee 1');
  expect(questionOf('NomineeTwoName')?.label).toBe('Name of Nominee 2');
  expect(questionOf('NomineeThreeShare')?.label).toBe('Share of Nominee 3 (%)');
  expect(questionOf('PanNumber')?.label).toBe('PAN Number');
  // The sample has no national number below AreYouUSCitizen, so this name stays without an id
  // although PanNumber has the same identifier.
  expect(fieldIds.NationIDNumber).toBeUndefined();
  expect(questionOf('BeneficialSignPhoto')?.parentOptionIdentifier).toBe('no');
  expect(fetchOtherDetails(fieldIds).optionMapper).toMatchObject({
    [idOf('NominateYes')]: 'Yes',
    [idOf('PoliticallyExposedRelated')]: null,
  });
  expect(fetchOtherDetails({}).optionMapper).toEqual({});
});

/**
 * A choice is answered with the id of the option, not with its identifier such as 'no'.
 */
const one = { NomineeOneName: 'Ravi', NomineeOneRelation: 'x', NomineeOneMinor: idOf('NomineeOneMinorNo') };
const two = { NomineeTwoName: 'Meera', NomineeTwoRelation: 'x', NomineeTwoMinor: idOf('NomineeTwoMinorNo') };
const yes = { NomineeQuestion: idOf('NominateYes') };
const second = { ...yes, ...one, ...two, NomineeAddSecond: idOf('NomineeAddSecondYes') };

test.each<[string, Partial<Record<FieldName, AnswerValue>>, boolean]>([
  ['nobody is named', { NomineeQuestion: idOf('NominateNo'), NomineeOneShare: '7' }, true],
  ['nothing is said', {}, false],
  ['one has it all', { ...yes, ...one, NomineeOneShare: '100' }, true],
  ['one has no name', { ...yes, ...one, NomineeOneName: '', NomineeOneShare: '100' }, false],
  ['two share the whole', { ...second, NomineeOneShare: '40', NomineeTwoShare: '60' }, true],
  ['two share less', { ...second, NomineeOneShare: '40', NomineeTwoShare: '50' }, false],
  ['a share is no number', { ...second, NomineeOneShare: '40', NomineeTwoShare: 'rest' }, false],
  [
    'the second was taken back',
    { ...second, NomineeAddSecond: idOf('NomineeAddSecondNo'), NomineeOneShare: '100', NomineeTwoShare: '5' },
    true,
  ],
])('nominees: %s', (_, given, isFilled) => {
  // Passing the id of NomineeQuestion is what leads to the nominee checks. 40 and 60 make 100, 40
  // and 50 only 90, and 'rest' turns the sum into NaN.
  expect(isFormFilled([idOf('NomineeQuestion')], answers(given), questionList, fields)).toBe(isFilled);
});

test('of the nominees, what was changed since it was saved is to be sent', () => {
  const given = { ...answers(second), [idOf('NomineeOneName')]: { answer: 'Ravi', type: 'SAVED' as const } };
  // The saved name is missing, and so are the shares, which `second` doesn't answer. The page ids
  // come first, then nominee after nominee.
  expect(fetchDynamicFieldIds([idOf('NomineeQuestion')], given, fields)).toEqual(
    [
      'NomineeQuestion' as const,
      'NomineeOneRelation' as const,
      'NomineeOneMinor' as const,
      'NomineeAddSecond' as const,
      'NomineeTwoName' as const,
      'NomineeTwoRelation' as const,
      'NomineeTwoMinor' as const,
    ].map(idOf),
  );
});
