import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { createStyleSheet, getLayoutHeight, useStyleSheet, useTheme } from '@libs/uikit-rn';
import { ACTION_GROUP_HEIGHT, CONTENT_MARGIN, HANDLE_CONTAINER_HEIGHT } from '../constants';
import type { AdviceRecord } from '../managementCenter';
import { Card } from './Card';
import type { Viewers } from './IconWithContainer';
import type { CardAnimationHandlers } from './useCardAnimation';

type AdviceListProps = Viewers &
  Pick<CardAnimationHandlers, 'height' | 'opacityContent' | 'translateYContent' | 'width'> & {
    cards: readonly AdviceRecord[];
    /** Receives the height that the advice needs. */
    cardHeight: SharedValue<number>;
  };

/** The server's advice. It only scrolls if it is too long, because otherwise a swipe closes it. */
export function AdviceList({
  cards,
  cardHeight,
  height,
  opacityContent,
  translateYContent,
  width,
  ...viewers
}: AdviceListProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const window = useWindowDimensions();
  const maxHeight = window.height - ACTION_GROUP_HEIGHT - HANDLE_CONTAINER_HEIGHT - 100;
  const [isTooLong, setIsTooLong] = useState(false);
  const box = useAnimatedStyle(() => ({
    width: width.get(),
    height: height.get(),
    // Fills what the advice doesn't cover yet. Later it would shine through at the corners, around a gap between cards.
    backgroundColor: isTooLong && height.get() === cardHeight.get() ? 'transparent' : colors.g500,
  }));
  const content = useAnimatedStyle(() => ({
    opacity: opacityContent.get(),
    transform: [{ translateY: translateYContent.get() }],
  }));
  return (
    <Animated.View style={[styles.box, box]}>
      <GestureDetector gesture={Gesture.Native()}>
        <Animated.ScrollView
          scrollEnabled={isTooLong}
          style={[styles.list, { width: window.width - 2 * CONTENT_MARGIN, maxHeight }, content]}
          contentContainerStyle={styles.cards}
          onLayout={(event) => cardHeight.set(Math.ceil(getLayoutHeight(event)))}
          onContentSizeChange={(_width, contentHeight) => setIsTooLong(contentHeight > maxHeight)}
        >
          {cards.map((advice, index) => (
            <Card
              key={`${advice.type}/${advice.title}`}
              {...advice}
              {...viewers}
              isFirst={index === 0}
              isLast={index === cards.length - 1}
            />
          ))}
        </Animated.ScrollView>
      </GestureDetector>
    </Animated.View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  box: { overflow: 'hidden', borderRadius: radii.xxl },
  list: { position: 'absolute', top: 0, backgroundColor: colors.g500 }, // on iOS, the cards can be pulled down
  cards: { gap: spaces[2], backgroundColor: colors.g100 },
}));
