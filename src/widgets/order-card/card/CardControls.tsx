import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { type RateMark, StarTaps } from '@libs/uikit-rn';
import { PADDING_ORDER_CARD } from '../layout';
import { type CardGestureOptions, type Movement, useCardGesture } from './useCardMovement';

type CardControlsProps = CardGestureOptions & {
  movement: Movement;
  label: string;
  /** Set if the card can be removed. */
  archiveName?: string;
  mark?: RateMark;
  /** Set if the customer can choose a rating. */
  onMark?: (mark: RateMark) => void;
};

/** Handles a card's touches and describes it to screen readers. An invisible layer on top of the texts. */
export function CardControls({ movement, label, archiveName, mark, onMark, ...gestures }: CardControlsProps) {
  const { press, leave } = movement;
  return (
    <GestureDetector gesture={useCardGesture(movement, gestures)} touchAction="pan-y">
      <View style={StyleSheet.absoluteFill}>
        <View
          accessible
          role="link"
          aria-label={label}
          // The gesture supports touch and keyboard, but not screen readers.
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
  // Slightly larger than the stars, which are hard to tap at the card's edge.
  stars: {
    position: 'absolute',
    bottom: 0,
    left: PADDING_ORDER_CARD / 2,
    right: PADDING_ORDER_CARD / 2,
    height: 80,
  },
});
