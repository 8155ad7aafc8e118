import { type ReactElement, type ReactNode, useRef, useState } from 'react';
import {
  FlatList,
  type FlatListProps,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
  type ViewToken,
} from 'react-native';
import { Gesture, GestureDetector, ScrollView } from 'react-native-gesture-handler';
import { useReducedMotion, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistCallback } from '@core/hooks';
import { CarouselIndicator } from './CarouselIndicator';

export const CAROUSEL_MARGIN_BETWEEN_ITEMS = 8;
/** How far to drag for the next slide. Each further slide takes twice this distance. */
const SCROLL_TO_NEXT_ITEM_TRANSLATE_X = 100;

export type CarouselItem<Data> = {
  key: string;
  data: Data;
  /** Draws this item instead of the carousel's own `renderer`. */
  renderer?: (data: Data) => ReactNode;
};

type CarouselProps<Data> = {
  items: CarouselItem<Data>[];
  renderer?: (data: Data) => ReactNode;
  renderStyle?: StyleProp<ViewStyle>;
  /** The distance between the edge of the list and the current slide. */
  viewOffset?: number;
  initialNumToRender?: number;
  keyExtractor?: (item: CarouselItem<Data>, index: number) => string;
  paddingHorizontal?: number;
  /** Only the function from the first render is used. It may be called twice with the same slide. */
  onSlideChanged?: (index: number) => void;
  onScrollToIndexFailed?: FlatListProps<CarouselItem<Data>>['onScrollToIndexFailed'];
  renderScrollComponent?: (props: ScrollViewProps) => ReactElement<ScrollViewProps>;
};

const DEFAULT_KEY_EXTRACTOR = ({ key }: { key: string }) => key;
/** The list itself doesn't scroll, but in a browser its gesture handler would still intercept quick drags. */
const renderGestureScroll = (props: ScrollViewProps) => <ScrollView {...props} enabled={false} />;
/** Without a listener, the list throws. */
const ignoreFailure = () => {};

/** Slides that move one at a time when dragged. */
export function Carousel<Data>({
  items,
  renderer,
  renderStyle,
  viewOffset = 25,
  initialNumToRender = 15,
  keyExtractor = DEFAULT_KEY_EXTRACTOR,
  paddingHorizontal,
  onSlideChanged,
  onScrollToIndexFailed = ignoreFailure,
  renderScrollComponent = renderGestureScroll,
}: CarouselProps<Data>) {
  const list = useRef<FlatList<CarouselItem<Data>>>(null);
  const reducesMotion = useReducedMotion();
  const [currentSlide, setCurrentSlide] = useState(0);
  // The list throws an error if these change after its first render.
  const [viewability] = useState(() => ({
    viewabilityConfig: { itemVisiblePercentThreshold: 75, minimumViewTime: 0 },
    onViewableItemsChanged: ({ viewableItems }: { viewableItems: ViewToken[] }) => {
      const index = viewableItems.at(-1)?.index;
      if (index == null) return;
      setCurrentSlide(index);
      onSlideChanged?.(index);
    },
  }));

  const doScroll = usePersistCallback((step: -1 | 1) => {
    const target = currentSlide + step;
    const index = items[target] ? target : currentSlide;
    list.current?.scrollToIndex({ index, viewOffset, animated: !reducesMotion });
  });

  const steps = useSharedValue(0);
  const pan = Gesture.Pan()
    // A thumb that taps a slide or scrolls the page also moves slightly sideways.
    .activeOffsetX([-10, 10])
    .failOffsetY(10)
    .onStart(() => steps.set(0))
    .onUpdate(({ translationX }) => {
      // Only the distance counts, not the duration.
      if (Math.abs(translationX) <= SCROLL_TO_NEXT_ITEM_TRANSLATE_X * (1 + 2 * steps.get())) return;
      steps.set(steps.get() + 1);
      scheduleOnRN(doScroll, translationX > 0 ? -1 : 1);
    });

  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View style={styles.carousel}>
        <FlatList
          ref={list}
          horizontal
          scrollEnabled={false}
          showsHorizontalScrollIndicator={false}
          removeClippedSubviews={false}
          data={items}
          keyExtractor={keyExtractor}
          initialNumToRender={initialNumToRender}
          contentContainerStyle={[styles.content, { paddingHorizontal }]}
          renderScrollComponent={renderScrollComponent}
          onScrollToIndexFailed={onScrollToIndexFailed}
          {...viewability}
          renderItem={({ item, index }) => (
            <View style={[renderStyle, index < items.length - 1 && styles.gap]}>
              {(item.renderer ?? renderer)?.(item.data)}
            </View>
          )}
        />
        <CarouselIndicator
          slidesNumber={items.length}
          currentSlide={currentSlide}
          style={styles.indicator}
          {...asSlider(currentSlide, items.length, doScroll)}
        />
      </View>
    </GestureDetector>
  );
}

/** For people who can't drag: screen readers and the arrow keys can also change the slide. */
const asSlider = (currentSlide: number, slidesNumber: number, doScroll: (step: -1 | 1) => void) => ({
  accessible: true,
  role: 'slider' as const,
  'aria-label': 'Слайд',
  'aria-valuemin': 1,
  'aria-valuemax': slidesNumber,
  'aria-valuenow': currentSlide + 1,
  'aria-valuetext': `${currentSlide + 1} из ${slidesNumber}`,
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }: { nativeEvent: { actionName: string } }) =>
    doScroll(nativeEvent.actionName === 'decrement' ? -1 : 1),
  tabIndex: 0 as const,
  onKeyDown: ({ key }: { key?: string }) => {
    if (key === 'ArrowLeft') doScroll(-1);
    if (key === 'ArrowRight') doScroll(1);
  },
});

const styles = StyleSheet.create({
  carousel: { width: '100%' },
  content: { flexGrow: 1 },
  gap: { marginRight: CAROUSEL_MARGIN_BETWEEN_ITEMS },
  indicator: { marginTop: 24 },
});
