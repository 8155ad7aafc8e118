import { View } from 'react-native';
import { SUMMARY_BLOCK_TYPES } from '@features/wizard';
import { createStyleSheet, InputGroup, useStyleSheet } from '@libs/uikit-rn';
import { isToggleAnswer, type SummaryBlock as Block } from '../data/summary';
import { Answer, type AnswerRef } from './Answer';
import { BlockTitle } from './BlockTitle';
import { type ErrorsBySlide, makeFlatAnswersWithExtraInfo } from './flatAnswers';
import { ToggleBlock, type ToggleBlockChange } from './ToggleBlock';

export type QuestionClick = { slideId: number | null; fieldDisabled: boolean; method: string | null };

type SummaryBlockProps = {
  block: Block;
  /** The errors of the answers to highlight. */
  errors: ErrorsBySlide;
  nextBlockToggle: boolean;
  /** Without it, switches aren't shown. */
  onToggleChanged?: (change: ToggleBlockChange) => void;
  onQuestionClick: (click: QuestionClick) => void;
  hideErrors: () => void;
  registerAnswerRef: (slideId: number, ref: AnswerRef | null) => void;
};

/** A title with answers, or a switch. */
export function SummaryBlock({
  block: { contents, title, type },
  errors,
  nextBlockToggle,
  onToggleChanged,
  onQuestionClick,
  hideErrors,
  registerAnswerRef,
}: SummaryBlockProps) {
  const styles = useStyleSheet(sheet);
  if (type === SUMMARY_BLOCK_TYPES.TOGGLE && onToggleChanged) {
    const content = contents?.[0];
    const toggle = content?.answers?.find(isToggleAnswer);
    if (!content || !toggle) return null;
    const { checked, questionId, questionRole, variantForWizard } = toggle;
    const { actionMethod, slideId } = content;
    return (
      <View style={[styles.answers, styles.close]}>
        <ToggleBlock
          {...{ checked, questionId, questionRole, variantForWizard, actionMethod, slideId, onToggleChanged }}
        />
      </View>
    );
  }
  return (
    <View>
      {title && <BlockTitle title={title} />}
      <View style={[styles.answers, nextBlockToggle && styles.close]}>
        <InputGroup marginBetweenInputs={0}>
          {makeFlatAnswersWithExtraInfo(contents ?? [], errors).map((flat) => {
            const { slideId } = flat;
            const disabled = flat.editingEnabled === false;
            return (
              <Answer
                key={flat.key}
                answer={flat.answer}
                title={flat.title ?? ''}
                invalid={flat.errors.length > 0}
                error={flat.errors[0]?.value ?? undefined}
                disabled={disabled}
                last={flat.last}
                onShakeComplete={hideErrors}
                onMount={(ref) => slideId && registerAnswerRef(slideId, ref)}
                onPress={() =>
                  onQuestionClick({ slideId, fieldDisabled: disabled, method: flat.actionMethod })
                }
              />
            );
          })}
        </InputGroup>
      </View>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { grids, spaces } }) => ({
  answers: {
    marginBottom: spaces[8],
    paddingHorizontal: grids.containerHorizontalContent,
  },
  close: { marginBottom: 20 },
}));
