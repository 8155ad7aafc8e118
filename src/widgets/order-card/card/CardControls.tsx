import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { type RateMark, StarTaps } from '@libs/uikit-rn';
import { PADDING_ORDER_CARD } from '../layout';
import { type CardGestureOptions, type Movement, useCardGesture } from './useCardMovement';

type CardControlsProps = CardGestureOptions & {
  movement: Movement;
  label: string;
  /** For a card that can be removed. */
  archiveName?: string;
  mark?: RateMark;
  /** For a card with stars to choose from. */
  onMark?: (mark: RateMark) => void;
};

/** Takes the touches of a card, and tells screen readers what it is. Lies over its texts, invisible. */
export function CardControls({ movement, label, archiveName, mark, onMark, ...gestures }: CardControlsProps) {
  const { press, leave } = movement;
  return (
    <GestureDetector gesture={useCardGesture(movement, gestures)} touchAction="pan-y">
      <View style={StyleSheet.absoluteFill}>
        <View
          accessible
          role="link"
          aria-label={label}
          // The gesture knows touches and keys, but no screen readers.
          accessibilityActions={[
            { name: 'activate' },
            ...(archiveName ? [{ name: 'archive', label: archiveName }] : []),
          ]}
          onAccessibilityAction={({ nativeEvent }) =>
            nativeEvent.actionName === 'archive' ? leave() : press()
          }
          style={StyleSheet.absoluteFill}
        />
        {onMark && <StarTaps value={mark} onChange={onMark} style={styles.stars} />}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  // A little more than the stars, which are hard to hit at the card's edge.
  stars: {
    position: 'absolute',
    bottom: 0,
    left: PADDING_ORDER_CARD / 2,
    right: PADDING_ORDER_CARD / 2,
    height: 80,
  },
});
