/*
 * Draws groups of questions as folding sections and holds which one is open, as an index into the
 * list. A press on a header first lets pending signatures finish and then moves that index, after
 * which the owner is told of the change. Each section looks up its own questions in the store to
 * show whether one of them has failed, even while it is folded.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CollapsableSection } from '#/features/onboarding/components/CollapsableSection';
import { useHasFailed } from '#/features/onboarding/components/useSections';
import { FieldSelectors, questionsOf } from '#/features/onboarding/state/fieldGroups';
import type { FieldGroup } from '#/features/onboarding/state/fieldNames';
import { OnboardingSelectors } from '#/features/onboarding/state/onboardingSelectors';
import { signaturesDrawn } from '#/features/onboarding/state/signatures';
import { useAppSelector } from '#/services/store';
import { scale } from '#/shell/theme';

export interface GroupSection {
  label: string;
  hint?: string;
  group: FieldGroup;
  /** Holds the signature too. */
  isSigned?: boolean;
  body: ReactNode;
}

interface GroupSectionsProps {
  sections: readonly GroupSection[];
  /** Whether all can be folded away. */
  canCloseAll?: boolean;
  onSectionChange?: () => void;
}

/**
 * Matches no index, so no section is expanded.
 */
const CLOSED = -1;

/** Groups of questions, one of them open. */
export function GroupSections({ sections, canCloseAll = false, onSectionChange }: GroupSectionsProps) {
  const [open, setOpen] = useState(0);
  // Calls the latest onSectionChange without making it a reason for the effect to run. The effect
  // also runs after the first render, so the owner is told once at the start too.
  const tellChange = useEffectEvent(() => onSectionChange?.());
  // biome-ignore lint/correctness/useExhaustiveDependencies: told of every change
  useEffect(() => tellChange(), [open]);
  return (
    <View style={styles.sections}>
      {sections.map((section, index) => (
        <Section
          key={section.group}
          {...section}
          isExpanded={index === open}
          onPress={async () => {
            // Has to come before setOpen, so that a signature still being made is finished while
            // its section is open.
            await signaturesDrawn();
            // With section 1 open, a press on 1 gives CLOSED if canCloseAll is set; otherwise it
            // stays 1, and no change is told. A press on 2 gives 2 either way.
            setOpen(index === open && canCloseAll ? CLOSED : index);
          }}
        />
      ))}
    </View>
  );
}

interface SectionProps extends GroupSection {
  isExpanded: boolean;
  onPress: () => unknown;
}

function Section({ group, isSigned = false, body, ...props }: SectionProps) {
  const ids = useAppSelector(FieldSelectors.getFieldMapper)[group];
  const { SignatureImage = '' } = useAppSelector(FieldSelectors.getFieldIds);
  const questions = useAppSelector(OnboardingSelectors.getQuestionList);
  // The signature is drawn beside the group's fields, so its id is added here; otherwise its
  // failure wouldn't mark the section.
  const isError = useHasFailed(questionsOf(isSigned ? [...ids, SignatureImage] : ids, questions));
  return (
    <CollapsableSection {...props} isError={isError}>
      {body}
    </CollapsableSection>
  );
}

const styles = StyleSheet.create({ sections: { gap: scale(16) } });
