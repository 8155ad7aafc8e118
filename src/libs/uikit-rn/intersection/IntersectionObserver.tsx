import { type ReactNode, type RefObject, useEffect, useRef } from 'react';
import { type LayoutRectangle, type StyleProp, View, type ViewStyle } from 'react-native';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useIsDrawn, usePersistCallback } from '@core/hooks';
import { useRequired } from '@core/requiredContext';
import { IntersectionObserverContext, type IntersectionSettings } from './context';
import { isVisible } from './isVisible';
import { joinList, measureList } from './measureTogether';
import { type Place, placeInContent } from './placeInContent';

type IntersectionObserverProps = {
  onVisible?: () => void;
  onHidden?: () => void;
  /** Only calls `onVisible` the first time. */
  triggerOnVisibleOnce?: boolean;
  /** Receives the element's position in its parent. */
  onLayoutOrEntering?: (layout: LayoutRectangle) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Reports when its content becomes visible in a scrolling list, and when it disappears. */
export function IntersectionObserver({
  onLayoutOrEntering,
  style,
  children,
  ...reports
}: IntersectionObserverProps) {
  const list = useRequired(IntersectionObserverContext, 'IntersectionObserverContext is not initialized');
  const element = useRef<View>(null);
  const isDrawn = useIsDrawn();
  return (
    <View
      ref={element}
      style={style}
      onLayout={({ nativeEvent }) => {
        measureList(list);
        onLayoutOrEntering?.(nativeEvent.layout);
      }}
    >
      {children}
      {isDrawn && <Observation {...reports} {...{ list, element }} />}
    </View>
  );
}

type ObservationProps = Pick<IntersectionObserverProps, 'onVisible' | 'onHidden' | 'triggerOnVisibleOnce'> & {
  list: IntersectionSettings;
  element: RefObject<View | null>;
};

function Observation({ list, element, onVisible, onHidden, triggerOnVisibleOnce = false }: ObservationProps) {
  const place = useSharedValue<Place | null>(null);
  const measure = usePersistCallback(() => {
    const scroller = list.getScrollableNode();
    if (element.current && scroller) placeInContent(element.current, scroller, (found) => place.set(found));
  });
  useEffect(() => joinList(list, measure), [list, measure]);

  const wasReported = useRef(false);
  const report = usePersistCallback((isSeen: boolean) => {
    if (!isSeen) onHidden?.();
    else if (!triggerOnVisibleOnce || !wasReported.current) {
      wasReported.current = true;
      onVisible?.();
    }
  });

  const { scrollOffset, scrollHeight, topOffset, elementsOffset, canStartObserving, hitSettings } = list;
  useAnimatedReaction(
    () => {
      const found = place.get();
      if (!found || canStartObserving?.get() === false) return false;
      const covered = topOffset?.get() ?? 0;
      const moved = { top: found.top + (elementsOffset?.get() ?? 0), height: found.height };
      const viewport = { top: scrollOffset.get() + covered, height: scrollHeight.get() - covered };
      return isVisible(moved, viewport, hitSettings);
    },
    (isSeen, wasSeen) => {
      if (isSeen !== (wasSeen ?? false)) scheduleOnRN(report, isSeen);
    },
  );
  // Lists that recycle their rows move them while scrolling, without a layout event.
  const measureAll = () => measureList(list);
  const moved = list.isWhole ? undefined : scrollOffset;
  useAnimatedReaction(
    () => Math.round((4 * (moved?.get() ?? 0)) / (scrollHeight.get() || 1)),
    (step, before) => {
      if (step !== before) scheduleOnRN(measureAll);
    },
  );
  return null;
}
