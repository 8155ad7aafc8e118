import { type ReactNode, useEffect, useState } from 'react';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { createContextStore } from '@core/contextStore';
import type { OrderScreenContextValue } from '../stage/orderScreenContext';
import type {
  PrigsAndListingBlockSettings,
  RepliesBlockSettings,
  SelectedSpecialistBlockSettings,
} from './blockSettings';

type Blocks = {
  replies: RepliesBlockSettings;
  prigsAndListing: PrigsAndListingBlockSettings;
  selectedSpecialist: SelectedSpecialistBlockSettings;
  orderId: string;
  logFetchers: OrderScreenContextValue['logFetchers'];
};

/** The measurements and state that the screen provides to the list. */
type ListRender = {
  scrollOffset: SharedValue<number>;
  contentSizeHeight: SharedValue<number>;
  /** How far below the top of the list its content starts. */
  initialHeightSkip: Readonly<SharedValue<number>>;
  /** The height of the list that is visible below the header. */
  heightWithoutHeader: Readonly<SharedValue<number>>;
  canStartAppearanceAnimation: boolean;
  /** In milliseconds. */
  appearanceAnimationDuration: number;
};

export type OrderFlatListContextValue = Blocks & {
  render: ListRender & {
    /** The positions of the blocks within the content. */
    repliesYPosition: SharedValue<number>;
    prigsYPosition: SharedValue<number>;
    /** A block only appears once those above it have been measured. */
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

/** Provides the blocks of an order's list with their settings, and with what they need to know about each other. */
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
  // Whatever replaces the list starts at its top, so the header has to expand again.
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
