import { memo, type ReactNode, useLayoutEffect, useRef } from 'react';
import { Platform, type ScrollView } from 'react-native';
import Animated, { type ScrollEvent, type SharedValue, useSharedValue } from 'react-native-reanimated';
import { keyboardBarHeight } from '@libs/uikit-rn';
import type { Question as QuestionRecord } from '../model';
import { useSlideSwapAnimation } from '../player/useSlideSwapAnimation';
import { Question } from '../questions/Question';
import { grid } from '../questions/questionWidget';
import { ScrollToQuestionManager } from '../questions/ScrollToQuestionManager';
import {
  SlideInputSwitchController,
  useAutoFocusFirstInput,
  StickyKeyboardBarCoupledWithSlideInputSwitchController,
} from './inputSwitch';
import { LayoutScrollContext, LayoutScrollView } from './layoutScroll';
import { Methods, useMethodsHeight } from './Methods';
import type { SlideLayoutProps } from './slideLayout';
import { StickyTitleWithDivider, Title } from './StickyTitleWithDivider';

/** Questions in a column, below a title that shrinks while scrolling. */
export const DefaultLayout = memo(function DefaultLayout({ title, slideId, questions }: SlideLayoutProps) {
  const scrollOffset = useSharedValue(0);
  const footerOffset = useMethodsHeight();
  const ref = useRef<ScrollView>(null);
  const scroll = { ref };

  const followScroll = ({ contentOffset }: ScrollEvent) => {
    'worklet';
    scrollOffset.set(contentOffset.y);
  };

  return (
    <LayoutScrollContext value={scroll}>
      <SlideInputSwitchController>
        <SwappedSlide
          key={slideId}
          scrollOffset={scrollOffset}
          autoFocusFirstInput={asksForOneInput(questions)}
        >
          {title !== '' && <StickyTitleWithDivider title={title} scrollOffset={scrollOffset} />}
          <LayoutScrollView
            ref={ref}
            footerOffset={footerOffset}
            keyboardBarOffset={Platform.OS === 'ios' ? 0 : keyboardBarHeight}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="always"
            nestedScrollEnabled
            onScrollWorklet={followScroll}
          >
            {title !== '' && (
              // Reserves the space of the full title, with the same line breaks.
              <Title aria-hidden style={{ opacity: 0, paddingHorizontal: grid.text }}>
                {title}
              </Title>
            )}
            <ScrollToQuestionManager questions={questions}>
              {questions.map((question, index) => (
                <Question
                  key={question.id}
                  {...question}
                  titleNeedsMarginTop={index > 0 && questions[index - 1]?.type !== 'Info'}
                />
              ))}
            </ScrollToQuestionManager>
          </LayoutScrollView>
        </SwappedSlide>
        <StickyKeyboardBarCoupledWithSlideInputSwitchController />
      </SlideInputSwitchController>
      <Methods />
    </LayoutScrollContext>
  );
});

/** A choice may also have a text field, but customers look at its options first. */
function asksForOneInput(questions: readonly QuestionRecord[]): boolean {
  const [first, ...others] = questions.filter(({ type }) => type !== 'Info');
  return first !== undefined && first.type !== 'Choice' && others.length === 0;
}

type SwappedSlideProps = {
  scrollOffset: SharedValue<number>;
  autoFocusFirstInput: boolean;
  children: ReactNode;
};

/** Its key is the slide's ID, so a new slide is mounted while the old one is still leaving. */
function SwappedSlide({ scrollOffset, autoFocusFirstInput, children }: SwappedSlideProps) {
  useAutoFocusFirstInput(autoFocusFirstInput);
  // Runs before the slide is painted, so that its title never appears small.
  useLayoutEffect(() => scrollOffset.set(0), [scrollOffset]);
  return (
    <Animated.View {...useSlideSwapAnimation()} collapsable={false} style={{ flex: 1 }}>
      {children}
    </Animated.View>
  );
}
