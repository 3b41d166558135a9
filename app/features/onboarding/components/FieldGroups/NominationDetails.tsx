/*
 * Shows the steps of naming nominees, with useNominees deciding which of them is due. The opening
 * question stands on top; below it comes either the form for one nominee or the list of those
 * entered so far, never both. Presses are passed back to the hook, whose new state then switches
 * between form and list.
 */
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomText } from '#/components/CustomText/CustomText';
import { QuestionRadio } from '#/features/onboarding/components/questions/QuestionRadio';
import { FieldOperationType } from '#/features/onboarding/state/answerEntries';
import { FieldSelectors } from '#/features/onboarding/state/fieldGroups';
import { QuestionInfo } from '#/features/onboarding/state/formRecord';
import { StringConst } from '#/localization/texts';
import { useAppSelector } from '#/services/store';
import { scale } from '#/shell/theme';
import { FormBuilder } from './FormBuilder';
import { NominationList } from './NominationList';
import { useNominees } from './useNominees';

const { Common, Onboarding } = StringConst;

/**
 * Keyed by option id. A text replaces the option's name, null drops the option, and an id that is
 * absent leaves it as it is.
 */
type OptionNames = Readonly<Record<string, string | null | undefined>>;

/** The question with other names for its options; one that is named null isn't offered. */
function withOptionNames(question: QuestionInfo, names: OptionNames) {
  // With { a: null, b: 'Yes' } and options a, b and c, a is dropped, b is called 'Yes' and c keeps
  // its own name.
  const options = question.questionOptions
    .filter(({ optionId }) => names[optionId] !== null)
    .map((option) => {
      // The option is copied rather than changed, since the question comes from the store.
      const data = names[option.optionId];
      return data ? { ...option, translations: [{ data }] } : option;
    });
  // A spread copies own fields but nothing from a prototype, so the copy has to be made a
  // QuestionInfo again.
  return QuestionInfo.revive({ ...question, options });
}

/** Lets the person say who is to receive their account, one nominee after the other. */
export function NominationDetails() {
  const nomination = useNominees();
  // `entry` names the group of fields for the nominee being entered. While it is undefined and the
  // person is nominating, the list is shown in its place.
  const { gate, chosen = '', nominees, entry } = nomination;
  const optionNames = useAppSelector(FieldSelectors.getOptionMapper);
  return (
    <View style={styles.section}>
      <CustomText role="heading" variant="h5">
        {Onboarding.nominationDetails}
      </CustomText>
      {gate && (
        <QuestionRadio
          question={withOptionNames(gate, optionNames)}
          value={chosen}
          type={FieldOperationType.MODIFIED}
          onChange={(optionId) => nomination.updateNomineeFlag(String(optionId))}
          disabledOption={nominees.length > 0}
        />
      )}
      {entry && (
        <>
          <FormBuilder formName={entry} />
          <CustomButton variant="secondary" onPress={nomination.onSavePress}>
            {Common.save}
          </CustomButton>
        </>
      )}
      {nomination.isNominating && !entry && (
        <NominationList
          nomineeList={nominees}
          showAdd={nomination.canAdd}
          onAddMore={nomination.onAddMore}
          onDelete={nomination.onRemoveNominee}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: scale(24) } });
