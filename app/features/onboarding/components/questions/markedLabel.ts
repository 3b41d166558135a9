import type { QuestionInfo } from '#/features/onboarding/state/formRecord';

/** What a question asks for, with a mark where an answer is needed. The mark never stands alone on a line. */
export const markedLabel = ({ label, isRequired }: QuestionInfo) => (isRequired ? `${label}\u00a0*` : label);
