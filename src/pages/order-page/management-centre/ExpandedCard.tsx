import { Pressable, StyleSheet, View } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { createStyleSheet, SheetLayer, useSheetFade, useStyleSheet } from '@libs/uikit-rn';
import { ActionGroup } from './actions/ActionGroup';
import {
  type ActionGroupAnimationHandlers,
  useActionGroupFollowingSheet,
} from './actions/useActionGroupAnimation';
import { AdviceList } from './card/AdviceList';
import { BottomSheet } from './card/BottomSheet';
import type { Viewers } from './card/IconWithContainer';
import type { BottomSheetAnimationHandlers } from './card/useBottomSheetAnimation';
import { type CardAnimationHandlers, useCardFollowingSheet } from './card/useCardAnimation';
import { CONTENT_MARGIN } from './constants';
import type { ActionRecord, AdviceRecord } from './managementCenter';

type ExpandedCardProps = Viewers & {
  cards: readonly AdviceRecord[];
  actions: readonly ActionRecord[];
  /** The height that the advice needs. */
  cardHeight: SharedValue<number>;
  bottomSheetAnimation: BottomSheetAnimationHandlers;
  cardAnimation: CardAnimationHandlers;
  actionGroupAnimation: ActionGroupAnimationHandlers;
  /** Called when the advice needs another height. */
  onOutgrow: () => void;
  onClose: () => void;
  onPress: (action: ActionRecord) => void;
};

/** Closes when somebody taps beside the card, swipes it down or goes back. What is behind it can't be reached. */
export function ExpandedCard({
  cards,
  actions,
  cardHeight,
  bottomSheetAnimation,
  cardAnimation,
  actionGroupAnimation,
  onOutgrow,
  onClose,
  onPress,
  ...viewers
}: ExpandedCardProps) {
  const styles = useStyleSheet(sheet);
  const { opacity } = useSheetFade();
  const { isOutgrown, isSwipedAway, resetGestureTranslationYWorklet } = bottomSheetAnimation;
  useCardFollowingSheet(cardAnimation, bottomSheetAnimation, cardHeight);
  useActionGroupFollowingSheet(actionGroupAnimation, bottomSheetAnimation);
  useAnimatedReaction(isSwipedAway, (isAway) => {
    if (!isAway) return;
    resetGestureTranslationYWorklet();
    scheduleOnRN(onClose);
  });
  useAnimatedReaction(isOutgrown, (isTooSmall) => {
    if (isTooSmall) scheduleOnRN(onOutgrow);
  });
  return (
    <SheetLayer isOpen onBack={onClose} opacity={opacity} style={styles.layer}>
      <Pressable role="button" aria-label="Закрыть" style={StyleSheet.absoluteFill} onPress={onClose} />
      <BottomSheet {...bottomSheetAnimation} style={styles.sheet}>
        <View style={styles.content}>
          <AdviceList {...cardAnimation} {...viewers} cards={cards} cardHeight={cardHeight} />
          <ActionGroup actions={actions} translate={actionGroupAnimation.translate} onPress={onPress} />
        </View>
      </BottomSheet>
    </SheetLayer>
  );
}

const sheet = createStyleSheet(() => ({
  layer: { ...StyleSheet.absoluteFill, zIndex: 2 },
  sheet: { position: 'absolute', right: 0, bottom: 0 },
  content: { alignItems: 'center', marginHorizontal: CONTENT_MARGIN },
}));
