import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyleSheet, useStyleSheet, useTheme } from '@libs/uikit-rn';
import { useWizardBottomSheetSettingsContext } from '../player/sheetSettings';
import { useSlideSwapAnimation } from '../player/useSlideSwapAnimation';
import { Question } from '../questions/Question';
import { StickyKeyboardBarEventsListenerWrapper } from './keyboardBarEvents';
import { LayoutTitle } from './LayoutTitle';
import { Methods } from './Methods';
import type { SlideLayoutProps } from './slideLayout';
import { useHideTitleAnimation } from './useHideTitleAnimation';

/** A search that uses the title's space while the customer types. */
export function GeoTagsLayout({ title, questions }: SlideLayoutProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const { changeHandleStyle, resetSettings } = useWizardBottomSheetSettingsContext();
  useEffect(() => {
    changeHandleStyle({ backgroundColor: colors.g200 });
    return resetSettings;
  }, [changeHandleStyle, resetSettings, colors.g200]);
  const { onChangeVisibility, onLayout, contentStyles, titleStyles } = useHideTitleAnimation();

  return (
    <>
      <StickyKeyboardBarEventsListenerWrapper
        stickyKeyboardProps={{ onSubmitingEnd: () => Keyboard.dismiss() }}
      >
        <Animated.View {...useSlideSwapAnimation()} collapsable={false} style={styles.slide}>
          <Animated.View onLayout={onLayout} style={[styles.title, titleStyles]}>
            <LayoutTitle>{title}</LayoutTitle>
          </Animated.View>
          <Animated.View style={[styles.content, contentStyles]}>
            {questions.map((question) => (
              <Question key={question.id} {...question} onChangeTitleVisibility={onChangeVisibility} />
            ))}
          </Animated.View>
        </Animated.View>
      </StickyKeyboardBarEventsListenerWrapper>
      <Methods />
    </>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  slide: { flex: 1, overflow: 'hidden', backgroundColor: colors.g200 },
  title: { position: 'absolute', top: 0, left: 0 },
  content: { flex: 1 },
}));
