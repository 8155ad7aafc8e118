import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { type AnimatedRef, useAnimatedRef } from 'react-native-reanimated';
import { useMount } from '@core/hooks';
import { Shake, SpokenText } from '@libs/uikit-rn';
import { isDefaultAnswer, isFileAnswer, type SummaryAnswer } from '../data/summary';
import { useSummaryCommonParams } from '../Provider';
import { DefaultAnswer } from './DefaultAnswer';
import { FileAnswer } from './FileAnswer';

export type AnswerRef = AnimatedRef<Animated.View>;

type AnswerProps = {
  answer: SummaryAnswer;
  title: string;
  /** Shakes once. `onShakeComplete` must reset this. */
  invalid: boolean;
  /** What is wrong, for screen readers. */
  error?: string;
  disabled: boolean;
  last: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
  /** Called with the view to measure, and with null before it unmounts. */
  onMount: (ref: AnswerRef | null) => void;
  onShakeComplete: () => void;
};

/** One answer in a summary. */
export function Answer({
  answer,
  title,
  invalid,
  error,
  disabled,
  last,
  containerStyle,
  onPress,
  onMount,
  onShakeComplete,
}: AnswerProps) {
  const { canEdit } = useSummaryCommonParams();
  const view = useAnimatedRef<Animated.View>();
  useMount(() => {
    onMount(view);
    return () => onMount(null);
  });
  const look = { title, invalid, disabled: disabled || !canEdit, containerStyle, onPress };
  return (
    <Animated.View ref={view} collapsable={false}>
      <SpokenText>{error}</SpokenText>
      <Shake
        needShake={invalid}
        shakeCompleteDelay={300}
        onShakeComplete={onShakeComplete}
        style={{ marginBottom: last ? 0 : 4 }}
      >
        {isDefaultAnswer(answer) && <DefaultAnswer {...answer} {...look} />}
        {isFileAnswer(answer) && <FileAnswer {...answer} {...look} />}
      </Shake>
    </Animated.View>
  );
}
