import { useStore } from 'jotai';
import { memo, type ReactNode, useMemo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useAnimatedStyle } from 'react-native-reanimated';
import { plural } from '@core/russian';
import { Button, Typography } from '@libs/uikit-rn';
import { AvatarList } from '../block/AvatarList';
import { Block } from '../block/Block';
import { MinimizedBlock } from '../block/MinimizedBlock';
import { useOrderFlatListContext } from '../block/OrderFlatListContext';
import { RoomUnderPill } from '../block/RoomUnderPill';
import { getMapAtom } from '../store/atoms';
import { useOrderDataContext } from '../store/context';
import { OrderPrigsItem } from './OrderPrigsItem';
import { OrderPrigsTitle } from './OrderPrigsTitle';

/** The last section of the screen: some of the suitable specialists, and a button that shows the others. */
export const OrderPrigsAndListingBlock = memo(function OrderPrigsAndListingBlock() {
  const { visible, minimized, items, itemsVisible, header, ...actions } = useOrderFlatListContext(
    ({ prigsAndListing }) => prigsAndListing,
  );
  if (!visible) return null;
  const { title, counterValue } = header;
  const unshownCount = counterValue - items.length;
  return (
    <OrderPrigsBlockWrapper>
      <MinimizedBlock
        title={<OrderPrigsTitleWrapper style={styles.title} />}
        minimizedNode={<OrderPrigsAvatarsWrapper style={styles.avatars} />}
        minimized={minimized}
        onMinimizedPress={() => actions.onMinimizedClick(title)}
      >
        {itemsVisible && (
          <>
            {items.map((profileId) => (
              <OrderPrigsItem
                key={`listing_${profileId}`}
                profileId={profileId}
                onItemClick={actions.onItemClick}
                fromSection="listing_machinery"
              />
            ))}
            {unshownCount > 0 && (
              <OrderPrigsAndListingBlockMoreText
                unshownSpecialistsCount={unshownCount}
                onPressOpen={actions.onShowMoreClick}
              />
            )}
            <RoomUnderPill />
          </>
        )}
      </MinimizedBlock>
    </OrderPrigsBlockWrapper>
  );
});

/** Waits for the blocks above, so that this one doesn't get pushed down. */
function useIsPlaceKnown(): boolean {
  const isSpecialistVisible = useOrderFlatListContext(({ selectedSpecialist }) => selectedSpecialist.visible);
  const isSpecialistThere = useOrderFlatListContext(({ render }) => render.selectedSpecStartedRendering);
  const areRepliesAtOnce = useOrderFlatListContext(
    ({ replies }) => replies.visible && !replies.withAnimation,
  );
  const areRepliesThere = useOrderFlatListContext(({ render }) => render.repliesStartedRendering);
  return (!isSpecialistVisible || isSpecialistThere) && (!areRepliesAtOnce || areRepliesThere);
}

function OrderPrigsBlockWrapper({ children }: { children: ReactNode }) {
  const minimized = useOrderFlatListContext(({ prigsAndListing }) => prigsAndListing.minimized);
  const minHeight = useOrderFlatListContext(({ prigsAndListing }) => prigsAndListing.minHeight);
  const isPlaceKnown = useIsPlaceKnown();
  const isTall = isPlaceKnown && !minimized;
  const height = useAnimatedStyle(() => ({ minHeight: isTall ? minHeight.get() : 0 }));
  return <Block style={[!isPlaceKnown && styles.hidden, height]}>{children}</Block>;
}

function OrderPrigsTitleWrapper({ style }: { style: StyleProp<ViewStyle> }) {
  const header = useOrderFlatListContext(({ prigsAndListing }) => prigsAndListing.header);
  return (
    <OrderPrigsTitle
      title={header.title}
      titleWithDots={header.titleWithDots}
      statusDescription={header.statusDescription}
      onChangeWhileShown={header.onTitleChangeWhileShown}
      counterValue={header.counterValue}
      withVisibleCounter={false}
      style={style}
    />
  );
}

function OrderPrigsAvatarsWrapper({ style }: { style: StyleProp<ViewStyle> }) {
  const store = useStore();
  const main = useOrderDataContext(({ profiles }) => profiles.main);
  const items = useOrderFlatListContext(({ prigsAndListing }) => prigsAndListing.items);
  const count = useOrderFlatListContext(({ prigsAndListing }) => prigsAndListing.header.counterValue);
  const avatars = useMemo(() => items.map((id) => getMapAtom(store, main, id).avatar), [items, store, main]);
  return <AvatarList avatars={avatars} maxCount={8} count={count} style={style} />;
}

type OrderPrigsAndListingBlockMoreTextProps = { unshownSpecialistsCount: number; onPressOpen: () => void };

const OrderPrigsAndListingBlockMoreText = memo(function OrderPrigsAndListingBlockMoreText({
  unshownSpecialistsCount,
  onPressOpen,
}: OrderPrigsAndListingBlockMoreTextProps) {
  const specialists = plural(unshownSpecialistsCount, 'специалист', 'специалиста', 'специалистов');
  return (
    <Button
      aria-label={`Ещё ${unshownSpecialistsCount} ${specialists}`}
      size="m"
      color="g200"
      onPress={onPressOpen}
      style={styles.more}
    >
      {'Ещё  '}
      <Typography font="HeadingXS" color="g450">
        {unshownSpecialistsCount}
      </Typography>
    </Button>
  );
});

const styles = StyleSheet.create({
  title: { paddingTop: 32, paddingBottom: 20 },
  avatars: { marginBottom: 32 },
  hidden: { opacity: 0 },
  more: { marginTop: -4 },
});
