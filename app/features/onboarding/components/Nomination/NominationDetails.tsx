import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/CustomButton/CustomButton';
import { CustomText } from '#/components/CustomText/CustomText';
import { FormFields } from '#/features/onboarding/components/FormFields/FormFields';
import { QuestionRadio } from '#/features/onboarding/components/questions/QuestionRadio';
import { FieldOperationType } from '#/features/onboarding/state/answerEntries';
import { QuestionInfo, type QuestionOption } from '#/features/onboarding/state/formRecord';
import { StringConst } from '#/localization/texts';
import { scale } from '#/shell/theme';
import { NominationList } from './NominationList';
import { useNominees } from './useNominees';

const { Common, Onboarding } = StringConst;

const answers: Readonly<Record<string, string | undefined>> = {
  nominate: Common.yes,
  'do-not-nominate': Common.no,
};

/** The question with a plain yes and no to choose from. */
function withPlainOptions(question: QuestionInfo) {
  const relabel = (option: QuestionOption) => {
    const data = answers[option.systemIdentifier];
    return { ...option, translations: data ? [{ data }] : option.translations };
  };
  return QuestionInfo.revive({ ...question, options: question.questionOptions.map(relabel) });
}

/** Lets the person say who is to receive their account, one nominee after the other. */
export function NominationDetails() {
  const nomination = useNominees();
  const { gate, chosen = '', nominees, entry } = nomination;
  return (
    <View style={styles.section}>
      <CustomText role="heading" variant="h5">
        {Onboarding.nominationDetails}
      </CustomText>
      {gate && (
        <QuestionRadio
          question={withPlainOptions(gate)}
          value={chosen}
          type={FieldOperationType.MODIFIED}
          onChange={(optionId) => nomination.updateNomineeFlag(String(optionId))}
          disabledOption={nominees.length > 0}
        />
      )}
      {entry && (
        <>
          <FormFields
            questionList={[entry.name, entry.relation, entry.share].filter((field) => field !== undefined)}
          />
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
