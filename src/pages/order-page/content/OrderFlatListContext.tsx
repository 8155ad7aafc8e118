import { type ReactNode, useEffect, useState } from 'react';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { createContextStore } from '@core/contextStore';
import type { OrderScreenContextValue } from '@widgets/order-card';
import type {
  PrigsAndListingBlockSettings,
  RepliesBlockSettings,
  SelectedSpecialistBlockSettings,
} from '../list/blockSettings';

type Blocks = {
  replies: RepliesBlockSettings;
  prigsAndListing: PrigsAndListingBlockSettings;
  selectedSpecialist: SelectedSpecialistBlockSettings;
  orderId: string;
  logFetchers: OrderScreenContextValue['logFetchers'];
};

/** What the screen measures and decides for the list. */
type ListRender = {
  scrollOffset: SharedValue<number>;
  contentSizeHeight: SharedValue<number>;
  /** How far below the list's top its content begins. */
  initialHeightSkip: Readonly<SharedValue<number>>;
  /** What is seen of the list under the header. */
  heightWithoutHeader: Readonly<SharedValue<number>>;
  canStartAppearanceAnimation: boolean;
  /** In milliseconds. */
  appearanceAnimationDuration: number;
};

export type OrderFlatListContextValue = Blocks & {
  render: ListRender & {
    /** Where the blocks begin in the content. */
    repliesYPosition: SharedValue<number>;
    prigsYPosition: SharedValue<number>;
    /** A block shows itself once those above it have their height. */
    repliesStartedRendering: boolean;
    setRepliesStartedRendering: (isStarted: boolean) => void;
    selectedSpecStartedRendering: boolean;
    setSelectedSpecStartedRendering: (isStarted: boolean) => void;
  };
};

const { ValueProvider, usePart, useRefPart } = createContextStore<OrderFlatListContextValue>(
  'OrderFlatListContext',
  'Empty OrderFlatListContext',
);

export const useOrderFlatListContext = usePart;
export const useRefOrderFlatListContext = useRefPart;

export type OrderFlatListSettings = Blocks & ListRender;

/** Gives the blocks of an order's list what they show, and what they have to know of each other. */
export function OrderFlatListContextWrapper({
  replies,
  prigsAndListing,
  selectedSpecialist,
  orderId,
  logFetchers,
  scrollOffset,
  contentSizeHeight,
  initialHeightSkip,
  heightWithoutHeader,
  canStartAppearanceAnimation,
  appearanceAnimationDuration,
  children,
}: OrderFlatListSettings & { children: ReactNode }) {
  const [repliesStartedRendering, setRepliesStartedRendering] = useState(false);
  const [selectedSpecStartedRendering, setSelectedSpecStartedRendering] = useState(false);
  const repliesYPosition = useSharedValue(0);
  const prigsYPosition = useSharedValue(0);
  // What comes in place of the list, or after it, begins at its top: the header has to open again.
  useEffect(() => () => scrollOffset.set(0), [scrollOffset]);
  const render = {
    scrollOffset,
    contentSizeHeight,
    initialHeightSkip,
    heightWithoutHeader,
    canStartAppearanceAnimation,
    appearanceAnimationDuration,
    repliesYPosition,
    prigsYPosition,
    repliesStartedRendering,
    setRepliesStartedRendering,
    selectedSpecStartedRendering,
    setSelectedSpecStartedRendering,
  };
  return (
    <ValueProvider value={{ replies, prigsAndListing, selectedSpecialist, orderId, logFetchers, render }}>
      {children}
    </ValueProvider>
  );
}
