import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import { createStyleSheet, DeprecatedHeading, DeprecatedTypography, useStyleSheet } from '@libs/uikit-rn';
import { trackHowItWorksInformationShown } from '../trackers';
import type { HowItWorksPage } from './howItWorksPages';

type SliderProps = {
  /** The width of one page. */
  width: number;
  pages: HowItWorksPage[];
  currentPageIndex: number;
};

/** Pages side by side, which can only be changed with buttons. */
export function Slider({ width, pages, currentPageIndex }: SliderProps) {
  const strip = useAnimatedRef<Animated.ScrollView>();
  useEffect(
    () => strip.current?.scrollTo({ x: width * currentPageIndex, animated: true }),
    [currentPageIndex, strip, width],
  );
  const title = pages[currentPageIndex]?.title ?? 'unknown';
  useEffect(() => trackHowItWorksInformationShown({ title, from_section: 'Как работает велто?' }), [title]);
  return (
    <Animated.ScrollView
      ref={strip}
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      snapToInterval={width}
      decelerationRate="fast"
    >
      {pages.map((page, index) => (
        <View key={page.title} aria-hidden={index !== currentPageIndex}>
          <Slide title={page.title} description={page.description} width={width} />
        </View>
      ))}
    </Animated.ScrollView>
  );
}

type SlideProps = { title: string; description: string; width: number };

function Slide({ title, description, width }: SlideProps) {
  const styles = useStyleSheet(sheet);
  return (
    <View style={[styles.page, { width }]}>
      <DeprecatedHeading size="m" style={styles.title}>
        {title}
      </DeprecatedHeading>
      <DeprecatedTypography size="l" style={styles.description}>
        {description}
      </DeprecatedTypography>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  page: { paddingHorizontal: spaces[6] },
  title: { marginBottom: spaces[4] },
  description: { marginBottom: spaces[10] },
}));
