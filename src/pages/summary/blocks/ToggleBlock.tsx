import { View } from 'react-native';
import { answerFromVariant, type AnswerChoice } from '@features/wizard';
import { createStyleSheet, Switcher, useStyleSheet, useTheme } from '@libs/uikit-rn';
import type { SummaryVoverOHeadlessToggleBlockAnswerFragment } from '../api/Summary.generated';
import { SUMMARY_COMPONENTS_TEST_IDS } from '../testIds';
import { AnswerSkeleton, useSkeleton } from './skeleton';

export type ToggleBlockChange = {
  /** The switch's current answer. */
  answer: AnswerChoice;
  questionId: string;
  questionRole: string | null;
  slideId: number | null;
  method: string | null;
  /** Whether the switch was on before the change. */
  checked: boolean;
};

type ToggleBlockProps = Pick<
  SummaryVoverOHeadlessToggleBlockAnswerFragment,
  'checked' | 'variantForWizard' | 'questionId' | 'questionRole'
> & {
  slideId: number | null;
  actionMethod: string | null;
  onToggleChanged: (change: ToggleBlockChange) => void;
};

/** Lets specialists other than the chosen one make offers. */
export function ToggleBlock({
  checked,
  variantForWizard,
  questionId,
  questionRole,
  slideId,
  actionMethod,
  onToggleChanged,
}: ToggleBlockProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const isOn = Boolean(checked);
  const change = () =>
    onToggleChanged({
      answer: answerFromVariant({ ...variantForWizard, role: null, comments: null }),
      slideId,
      questionId,
      method: actionMethod,
      questionRole,
      checked: isOn,
    });
  return (
    <View>
      <Switcher
        fullWidth
        checked={isOn}
        color={colors.g500}
        label={'Получать предложения\nот других специалистов'}
        labelPosition="start"
        labelStyle={[styles.label, useSkeleton() && styles.hidden]}
        testID={SUMMARY_COMPONENTS_TEST_IDS.TOGGLE_BLOCK}
        onChange={change}
      />
      <AnswerSkeleton containerStyle={styles.skeleton} />
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { radii, spaces } }) => ({
  label: { paddingVertical: spaces[3], paddingHorizontal: spaces[2] }, // aligned with the titles of the blocks
  hidden: { opacity: 0 },
  skeleton: { width: undefined, left: spaces[6], right: spaces[6], borderRadius: radii.m },
}));
