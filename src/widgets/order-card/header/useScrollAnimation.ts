import {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import {
  ANIMATED_HEADER_BACKGROUND_OPACITY,
  TITLE_CONTAINER_PADDINGS,
  useSlideAppearanceAnimation,
} from '@libs/uikit-rn';
import { parallax } from './parallax';

/** The space that remains where the big title was. */
const BIG_TITLE_AFTER_SCROLL_PADDING = 16;
/** One small title leaves before the other appears. */
const SMALL_TITLE_ENTERING_DELAY = 150;

type ReadOnly<Value> = Readonly<SharedValue<Value>>;
type Heights = Record<
  'bigTitleHeight' | 'smallBottomTitleHeight' | 'smallTopTitleHeight',
  SharedValue<number>
>;

/** The animation that collapses a header while its content scrolls. */
export function useScrollAnimation({
  scrollOffset,
  bigTitleHeight,
  smallBottomTitleHeight,
  smallTopTitleHeight,
}: Heights & { scrollOffset: ReadOnly<number> }) {
  const scrollAnimationDistance = useDerivedValue(
    () => bigTitleHeight.get() + 2 * TITLE_CONTAINER_PADDINGS.vertical - BIG_TITLE_AFTER_SCROLL_PADDING,
  );
  const dropdownHeaderBackgroundTranslateY = useDerivedValue(
    () => -parallax(scrollOffset.get(), scrollAnimationDistance.get()).lift,
  );

  const top = useSlideAppearanceAnimation({ offset: smallTopTitleHeight, enteringPoint: 'above' });
  const bottom = useSlideAppearanceAnimation({
    offset: smallBottomTitleHeight,
    enteringPoint: 'below',
    initialState: 'exited',
  });
  const { slide: slideTop } = top;
  const { slide: slideBottom } = bottom;
  useAnimatedReaction(
    () => -dropdownHeaderBackgroundTranslateY.get() >= scrollAnimationDistance.get(),
    (isCollapsed, before) => {
      if (isCollapsed === before) return;
      const [coming, going] = isCollapsed ? [slideBottom, slideTop] : [slideTop, slideBottom];
      coming({ reason: 'entering', delay: SMALL_TITLE_ENTERING_DELAY });
      going({ reason: 'exiting' });
    },
  );

  const bigTitleStyle = useAnimatedStyle(() => {
    const { way, titleLift } = parallax(scrollOffset.get(), scrollAnimationDistance.get());
    return { opacity: 1 - way, transform: [{ translateY: -titleLift }] };
  });
  // The background stays still while its edge moves up.
  const dropdownHeaderBackgroundContainerStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: dropdownHeaderBackgroundTranslateY.get() }],
  }));
  const dropdownHeaderBackgroundStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: -dropdownHeaderBackgroundTranslateY.get() }],
  }));
  return {
    bigTitleStyle,
    topTitleStyle: top.animatedStyle,
    bottomTitleStyle: bottom.animatedStyle,
    dropdownHeaderBackgroundTranslateY,
    dropdownHeaderBackgroundContainerStyle,
    dropdownHeaderBackgroundStyle,
    scrollAnimationDistance,
  };
}

type Tint = {
  scrollOffset: ReadOnly<number>;
  dropdownIsOpened: ReadOnly<boolean>;
  scrollAnimationDistance: ReadOnly<number>;
};

/** The tint over the header's pattern, which gets darker under an open menu and while scrolling. */
export function useCombinedAnimation({ scrollOffset, dropdownIsOpened, scrollAnimationDistance }: Tint) {
  const backgroundOverlayStyle = useAnimatedStyle(() => {
    const scrolled = scrollOffset.get();
    if (dropdownIsOpened.get()) return { opacity: withTiming(ANIMATED_HEADER_BACKGROUND_OPACITY) };
    if (scrolled === 0) return { opacity: withTiming(0) };
    const { way } = parallax(scrolled, scrollAnimationDistance.get());
    return { opacity: way * ANIMATED_HEADER_BACKGROUND_OPACITY };
  });
  return { backgroundOverlayStyle };
}
