import { useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { createStyleSheet, getLayoutHeight, useStyleSheet } from '@libs/uikit-rn';
import { DefaultCard, type Viewers } from './DefaultCard';
import type { AdviceRecord } from './managementCenter';

type AdviceListProps = Viewers & {
  cards: readonly AdviceRecord[];
  width: number;
  maxHeight: number;
  onHeightChange: (height: number) => void;
  style: AnimatedStyle<ViewStyle>;
};

/** The server's advice. It only scrolls if it is too long, because otherwise a swipe closes it. */
export function AdviceList({ cards, width, maxHeight, onHeightChange, style, ...viewers }: AdviceListProps) {
  const styles = useStyleSheet(sheet);
  const [isTooLong, setIsTooLong] = useState(false);
  return (
    <GestureDetector gesture={Gesture.Native()}>
      <Animated.ScrollView
        scrollEnabled={isTooLong}
        style={[styles.list, { width, maxHeight }, style]}
        contentContainerStyle={styles.cards}
        onLayout={(event) => onHeightChange(getLayoutHeight(event))}
        onContentSizeChange={(_width, height) => setIsTooLong(height > maxHeight)}
      >
        {cards.map((advice, index) => (
          <View
            key={`${advice.type}/${advice.title}`}
            style={[
              styles.card,
              index > 0 && styles.roundAbove,
              index < cards.length - 1 && styles.roundBelow,
            ]}
          >
            <DefaultCard advice={advice} {...viewers} />
          </View>
        ))}
      </Animated.ScrollView>
    </GestureDetector>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  list: { position: 'absolute', top: 0 },
  cards: { gap: spaces[2], backgroundColor: colors.g100 },
  // The outer corners are cut off around all cards.
  card: { backgroundColor: colors.g500 },
  roundAbove: { borderTopLeftRadius: radii.xxl, borderTopRightRadius: radii.xxl },
  roundBelow: { borderBottomLeftRadius: radii.xxl, borderBottomRightRadius: radii.xxl },
}));
