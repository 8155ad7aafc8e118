import Animated from 'react-native-reanimated';
import { SpokenText } from '@libs/uikit-rn';
import { useSlideSwapAnimation } from '../player/useSlideSwapAnimation';
import { Question } from '../questions/Question';
import type { SlideLayoutProps } from './slideLayout';

/**
 * Lets the map fill the whole slide. It has its own panel and buttons. Unlike other slides, it doesn't come from the
 * side: its panel slides in instead.
 */
export function GeoLayout({ slideId, title, questions }: SlideLayoutProps) {
  const { exiting } = useSlideSwapAnimation();
  return (
    <Animated.View
      key={slideId}
      exiting={exiting}
      collapsable={false}
      style={{ flex: 1, zIndex: 1 }} // as it leaves, its buttons uncover those of the next slide
    >
      <SpokenText role="heading">{title}</SpokenText>
      {questions.map((question) => (
        <Question key={question.id} {...question} />
      ))}
    </Animated.View>
  );
}
