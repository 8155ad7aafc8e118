import { type ComponentType, createElement, type ReactNode, type Ref, useEffect, useRef } from 'react';
import {
  type FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollView,
  type ScrollViewProps,
} from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  scrollTo,
  type ScrollEvent,
  useAnimatedRef,
  useAnimatedScrollHandler,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistCallback } from '@core/hooks';
import { useMicroBottomSheetContext } from './MicroBottomSheetContext';
import { useSharedTouches } from './useSharedTouches';

type Kind = 'ScrollView' | 'FlatList' | 'FlashList';
type Told = {
  /** Runs on the UI thread for each scroll event. */
  onScrollWorklet?: (event: ScrollEvent) => void;
};
type Scrolls = Pick<FlatListProps<unknown>, 'renderScrollComponent'>;
type ScrollerProps = ScrollViewProps & Told & { ref?: Ref<ScrollView> };
type Scroller = ComponentType<ScrollViewProps & { ref?: Ref<ScrollView> }>;

/**
 * Creates a scroll view or list for `MicroBottomSheet`. Dragging down at its top moves the sheet, and the content
 * doesn't scroll until the sheet is fully open again. "FlashList" means any list that recycles its rows.
 */
export function createMicroBottomSheetScrollableComponent<Props extends object>(
  kind: Kind,
  Scrollable: (props: Props) => ReactNode,
): (props: Props & Told) => ReactNode;
/** React Native's own list is a class. */
export function createMicroBottomSheetScrollableComponent(
  kind: 'FlatList',
  Scrollable: typeof FlatList,
): <Item>(props: FlatListProps<Item> & Told & { ref?: Ref<FlatList<Item>> }) => ReactNode;
export function createMicroBottomSheetScrollableComponent(
  kind: Kind,
  Scrollable: unknown,
): (props: Told) => ReactNode {
  if (kind === 'ScrollView') return (props) => <SheetScroller {...props} Scroller={Scrollable as Scroller} />;
  return ({ onScrollWorklet, ...props }) =>
    createElement(Scrollable as ComponentType<Scrolls>, {
      ...props,
      renderScrollComponent: (scroller: ScrollViewProps) => (
        <SheetScroller {...scroller} onScrollWorklet={onScrollWorklet} />
      ),
    });
}

type ScrollListener = (event: NativeScrollEvent) => void;

/** In points. A larger step would bring several rows into view at once. */
const STEP = 150;

/**
 * The next position to report on the way between two others. A jump larger than the window has no rows in between.
 */
function nextStop(from: number, { contentOffset: { y }, layoutMeasurement }: NativeScrollEvent): number {
  const way = y - from;
  return Math.abs(way) < layoutMeasurement.height ? from + Math.max(-STEP, Math.min(way, STEP)) : y;
}

/** Reports a scroll once the frame is drawn, step by step, each in its own task. */
function useAfterFrame(listener: ScrollListener): ScrollListener {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef<NativeScrollEvent>(undefined);
  const told = useRef(0);
  useEffect(() => () => clearTimeout(timer.current), []);
  const tell = usePersistCallback(listener);
  function tellNext(): void {
    const event = latest.current!;
    const { x, y } = event.contentOffset;
    told.current = nextStop(told.current, event);
    timer.current = told.current === y ? undefined : setTimeout(tellNext);
    tell({ ...event, contentOffset: { x, y: told.current } });
  }
  return usePersistCallback((event: NativeScrollEvent) => {
    latest.current = event;
    timer.current ??= setTimeout(tellNext);
  });
}

/**
 * Browsers scroll on the same thread that draws new rows. Phones don't wait for new rows, so browsers shouldn't
 * either.
 */
const useOwnTask: typeof useAfterFrame = Platform.OS === 'web' ? useAfterFrame : usePersistCallback;

function SheetScroller({
  ref,
  Scroller = Animated.ScrollView as Scroller,
  onScroll,
  onScrollWorklet,
  ...props
}: ScrollerProps & { Scroller?: Scroller }) {
  const { bottomSheetRef, scrollableContentOffsetY, animatedSheetState } = useMicroBottomSheetContext();
  const scroller = useAnimatedRef<ScrollView>();
  useSharedTouches(scroller);
  // The next list in this place starts at its top, and reports nothing until it is scrolled.
  useEffect(() => () => scrollableContentOffsetY.set(0), [scrollableContentOffsetY]);

  const tell = useOwnTask((nativeEvent: NativeScrollEvent) =>
    onScroll?.({ nativeEvent, timeStamp: performance.now() } as NativeSyntheticEvent<NativeScrollEvent>),
  );
  const hasListener = onScroll !== undefined;
  const scroll = useAnimatedScrollHandler((event) => {
    if (animatedSheetState.get() === 'CLOSING') {
      scrollTo(scroller, 0, scrollableContentOffsetY.get(), false);
      return;
    }
    scrollableContentOffsetY.set(event.contentOffset.y);
    onScrollWorklet?.(event);
    if (hasListener) scheduleOnRN(tell, event);
  });

  return (
    <GestureDetector gesture={Gesture.Native().simultaneousWithExternalGesture(bottomSheetRef)}>
      <Scroller
        bounces={false}
        overScrollMode="never"
        {...props}
        scrollEventThrottle={1}
        onScroll={scroll}
        ref={(view) => {
          scroller(view);
          if (typeof ref === 'function') return ref(view);
          if (ref) ref.current = view;
        }}
      />
    </GestureDetector>
  );
}
