import { memo } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createStyleSheet, IntersectionObserver, useStyleSheet } from '@libs/uikit-rn';
import { Block } from '../block/Block';
import { MinimizedBlock } from '../block/MinimizedBlock';
import { useOrderFlatListContext, useRefOrderFlatListContext } from '../block/OrderFlatListContext';
import { RoomUnderPill } from '../block/RoomUnderPill';
import { OrderRepliesList } from './OrderRepliesList';
import { OrderRepliesTitle } from './OrderRepliesTitle';
import { RepliesAvatarList } from './RepliesAvatarList';
import { useRepliesAppearanceAnimation } from './useRepliesAppearanceAnimation';

/** If the block is lower than this, it hasn't been laid out yet. */
const STARTED_HEIGHT = 10;

/** The section of an order's screen with the specialists who have replied. */
export const OrderRepliesBlock = memo(function OrderRepliesBlock() {
  const styles = useStyleSheet(sheet);
  const targetHeight = useOrderFlatListContext(({ replies }) => replies.minHeight);
  const visible = useOrderFlatListContext(({ replies }) => replies.visible);
  const withAnimation = useOrderFlatListContext(({ replies }) => replies.withAnimation);
  const minimized = useOrderFlatListContext(({ replies }) => replies.minimized);
  const onMinimizedClick = useOrderFlatListContext(({ replies }) => replies.onMinimizedClick);
  const onShown = useOrderFlatListContext(({ replies }) => replies.onShown);
  const onReplyShown = useOrderFlatListContext(({ replies }) => replies.onReplyShown);
  const onTyping = useOrderFlatListContext(({ replies }) => replies.onTyping);
  const setFinished = useOrderFlatListContext(({ replies }) => replies.setIsAppearanceAnimationFinished);
  const onCardPressRef = useRefOrderFlatListContext(({ replies }) => replies.onCardPress);
  const machineryStatus = useRefOrderFlatListContext(({ prigsAndListing }) => prigsAndListing.header.title);
  const isLast = useOrderFlatListContext(
    ({ selectedSpecialist, prigsAndListing }) => !selectedSpecialist.visible && !prigsAndListing.visible,
  );
  const setStarted = useOrderFlatListContext(({ render }) => render.setRepliesStartedRendering);
  const { containerStyle, contentStyle, listStyle } = useRepliesAppearanceAnimation({
    targetHeight,
    visible,
    withAnimation,
    minimized,
    onAppearanceAnimationFinished: () => setFinished(true),
  });
  if (!visible) return null;
  return (
    <IntersectionObserver
      triggerOnVisibleOnce
      onVisible={onShown}
      onLayoutOrEntering={({ height }) => {
        if (height > STARTED_HEIGHT) setStarted(true);
      }}
      style={styles.place}
    >
      <Block style={containerStyle}>
        <Animated.View style={[styles.content, contentStyle]}>
          <MinimizedBlock
            title={<OrderRepliesTitle />}
            minimizedNode={<RepliesAvatarList />}
            minimized={minimized}
            onMinimizedPress={() => onMinimizedClick(machineryStatus.current)}
          >
            <View style={listStyle}>
              <OrderRepliesList
                withAppearanceAnimation={withAnimation}
                onCardPressRef={onCardPressRef}
                onReplyShown={onReplyShown}
                onTyping={onTyping}
              />
              {isLast && <RoomUnderPill />}
            </View>
          </MinimizedBlock>
        </Animated.View>
      </Block>
    </IntersectionObserver>
  );
});

const sheet = createStyleSheet(() => ({
  /** On top of the neighbouring blocks. */
  place: { zIndex: 2 },
  content: { flexGrow: 1, overflow: 'hidden' },
}));
