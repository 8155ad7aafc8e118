import { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { LOCATION_MARGIN_FROM_PANEL } from './mapShift';

const SHOW_HIDE_PANEL_DURATION = 300;
const SHOW_HIDE_CONTENT_DURATION = 500;

/** The panel below the map slides in with the slide, and hides while the map is dragged. */
export function useBottomPanelAnimation() {
  const isBottomHidden = useSharedValue(0);
  const bottomPanelHeight = useSharedValue(0);
  const bottomPanelShowed = useSharedValue(false);
  /** From 0 (in place) to 1 (out of sight). */
  const contentOffset = useSharedValue(1);

  const bottomPanelStyle = useAnimatedStyle(() => {
    const hidden = isBottomHidden.get() * bottomPanelHeight.get();
    return { transform: [{ translateY: withTiming(hidden, { duration: SHOW_HIDE_PANEL_DURATION }) }] };
  });
  const bottomContentStyle = useAnimatedStyle(() => ({
    opacity: bottomPanelHeight.get() > 0 ? 1 : 0, // hidden until we know how far to move it
    transform: [{ translateY: contentOffset.get() * bottomPanelHeight.get() }],
  }));
  const locationStyle = useAnimatedStyle(() => {
    const isHidden = isBottomHidden.get();
    const fade = withTiming(1 - isHidden, { duration: SHOW_HIDE_PANEL_DURATION });
    return {
      bottom: bottomPanelHeight.get() + LOCATION_MARGIN_FROM_PANEL,
      opacity: bottomPanelShowed.get() ? withDelay(isHidden < 1 ? SHOW_HIDE_PANEL_DURATION : 0, fade) : 0,
    };
  });
  const showBottomContent = () =>
    contentOffset.set(
      withTiming(0, { duration: SHOW_HIDE_CONTENT_DURATION }, () => bottomPanelShowed.set(true)),
    );

  return {
    isBottomHidden,
    bottomPanelStyle,
    bottomContentStyle,
    locationStyle,
    showBottomContent,
    setBottomPanelHeight: (height: number) => bottomPanelHeight.set(height),
  };
}
