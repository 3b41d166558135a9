import type { ComponentProps, RefObject } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { CustomText } from '#/components/CustomText/CustomText';
import type { FormPage, FormSection } from '#/features/onboarding/state/formRecord';
import { Colors, scale, type ThemeMode, useTheme } from '#/shell/theme';
import { CollapsableSection } from './CollapsableSection';
import { FormFields } from './FormFields/FormFields';
import { useHasFailed, useSections } from './useSections';

interface FormSectionBuilderProps {
  page?: FormPage;
  /** What the page scrolls in. */
  scrollRef: RefObject<ScrollView | null>;
  /** Each new number leads to the first question that something is wrong with. */
  errorFocusSignal?: number;
  onSectionChange?: () => void;
}

/** A page of the questionnaire: its sections, one of them open. A single one needs no folding. */
export function FormSectionBuilder({
  page,
  scrollRef,
  errorFocusSignal = 0,
  onSectionChange,
}: FormSectionBuilderProps) {
  const { styles } = useTheme(formSectionStyles);
  const { openSection, highlightedSection, highlightedQuestionId, handleRef, ...navigation } = useSections({
    page,
    errorFocusSignal,
    onSectionChange,
  });
  const sections = page?.formSectionList ?? [];
  const fieldsOf = (section: FormSection, index: number) => (
    <FormFields
      ref={handleRef(index)}
      questionList={section.questionList}
      scrollRef={scrollRef}
      highlightedQuestionId={highlightedSection === index ? highlightedQuestionId : undefined}
      onNavigateNext={navigation.onNavigateNext}
    />
  );

  const [first, ...others] = sections;
  if (first && !others.length)
    return (
      <View style={styles.section}>
        <View>
          <CustomText role="heading" variant="h5">
            {first.sectionTitle}
          </CustomText>
          {!!first.sectionDescription && (
            <CustomText style={styles.hint}>{`(${first.sectionDescription})`}</CustomText>
          )}
        </View>
        {fieldsOf(first, 0)}
      </View>
    );
  return (
    <View style={styles.sections}>
      {sections.map((section, index) => (
        <Section
          key={section.getId}
          section={section}
          isExpanded={openSection === index}
          isHighlighted={highlightedSection === index}
          onPress={() => navigation.onHeaderPress(index)}
        >
          {fieldsOf(section, index)}
        </Section>
      ))}
    </View>
  );
}

type SectionProps = Omit<ComponentProps<typeof CollapsableSection>, 'label' | 'hint' | 'isError'>;

const Section = ({ section, ...props }: SectionProps & { section: FormSection }) => (
  <CollapsableSection
    label={section.sectionTitle}
    hint={section.sectionDescription}
    isError={useHasFailed(section.questionList)}
    {...props}
  />
);

const formSectionStyles = (theme: ThemeMode) =>
  StyleSheet.create({
    section: { gap: scale(24) },
    sections: { gap: scale(16) },
    hint: { color: Colors[theme].text.textSecondary },
  });
