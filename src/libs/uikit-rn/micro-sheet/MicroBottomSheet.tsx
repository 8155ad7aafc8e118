import { type ReactNode, type Ref, type RefObject, useImperativeHandle, useRef } from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { GestureDetector, type GestureType } from 'react-native-gesture-handler';
import Animated, {
  type MeasuredDimensions,
  useAnimatedRef,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { usePersistCallback } from '@core/hooks';
import {
  useFullScreenBottomSheetHeightWithWindowInsets,
  useFullScreenHeightWithWindowInsets,
} from '../insets/fullScreenHeight';
import { useCovered } from '../layout/useCovered';
import { SheetLayer, useSheetFade } from '../sheet/SheetLayer';
import { useTheme } from '../theme';
import { animate } from './animate';
import {
  getOverlayOpacity,
  getSheetState,
  getSheetTop,
  MICRO_BOTTOM_SHEET_BORDER_RADIUS,
  MICRO_BOTTOM_SHEET_HANDLE_HEIGHT,
} from './geometry';
import { MicroBottomSheetContext } from './MicroBottomSheetContext';
import { MicroBottomSheetHandle } from './MicroBottomSheetHandle';
import { useCoversSheets } from './useCoversSheets';
import { type InitialHeight, useInitialMicroBottomSheetHeight } from './useInitialMicroBottomSheetHeight';
import { type PanSettings, useMicroBottomSheetGestures } from './useMicroBottomSheetGestures';

type MicroBottomSheetProps = PanSettings & {
  ref?: Ref<{ open: () => void; close: () => void }>;
  /** The name for screen readers if the sheet has no heading. */
  label?: string;
  children?: ReactNode;
  /** Called when the sheet is out of sight. Android's back button calls it immediately. */
  onClosed?: () => void;
  /** Called when the sheet has reached its place, even if it was caught on the way. */
  onOpened?: () => void;
  style?: StyleProp<ViewStyle>;
  /** "bottom" slides in. "top" is open from the start. */
  startPosition?: 'bottom' | 'top';
  handleStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** The height of the sheet: the whole screen, or that of its content. */
  type?: 'fullscreen' | 'content';
  backgroundColor?: string;
  /** Draws the handle on top of the content. */
  transparentHandle?: boolean;
  enableContentPanningGesture?: boolean;
  /** The view that is hidden while the sheet is open. */
  covers?: RefObject<View | null>;
};

/** More than the height of any sheet. */
const FAR_BELOW = 9999;
/** The content's background starts this far behind the handle, to avoid a gap between them. */
const OVERLAP = 2;

/**
 * A lightweight sheet for long lists. Create the lists inside it with `createMicroBottomSheetScrollableComponent`.
 */
export function MicroBottomSheet({
  ref,
  label,
  children,
  onClosed,
  onOpened,
  style,
  startPosition = 'bottom',
  handleStyle,
  contentContainerStyle,
  type = 'fullscreen',
  backgroundColor,
  transparentHandle = false,
  enableContentPanningGesture = true,
  enabled = enableContentPanningGesture,
  covers,
  ...panSettings
}: MicroBottomSheetProps) {
  const { colors } = useTheme();
  const { width } = useWindowDimensions();
  const screenHeight = useFullScreenHeightWithWindowInsets({ safeHeight: false });
  const sheetHeight = useFullScreenBottomSheetHeightWithWindowInsets();
  const handleHeight = transparentHandle ? 0 : MICRO_BOTTOM_SHEET_HANDLE_HEIGHT - OVERLAP;
  const fixedHeight = type === 'fullscreen' ? sheetHeight - handleHeight : undefined;

  const offset = useSharedValue(startPosition === 'bottom' ? FAR_BELOW : 0);
  const layout = useSharedValue({ width: 0, height: fixedHeight ?? 0 });
  const scrollableContentOffsetY = useSharedValue(0);
  const animatedSheetState = useDerivedValue(() => getSheetState(offset.get(), layout.get().height));
  const { opacity, fadeIn, fadeOut } = useSheetFade();
  const isStanding = () => {
    'worklet';
    return animatedSheetState.get() === 'EXTENDED' && opacity.get() === 1;
  };
  useCovered(covers, isStanding);

  const isOpening = useRef(startPosition === 'bottom');
  const tellOpened = usePersistCallback(() => {
    isOpening.current = false;
    onOpened?.();
  });
  /** If a finger catches the sheet while it opens, it has only opened once it returns. */
  const tellReturned = usePersistCallback(() => {
    if (isOpening.current) tellOpened();
  });
  const tellClosed = usePersistCallback(() => onClosed?.());
  const open = () => {
    'worklet';
    fadeIn();
    offset.set(animate(0, 0, tellOpened));
  };
  const close = (velocity = 0) => {
    'worklet';
    fadeOut(() => {
      'worklet';
      offset.set(animate(layout.get().height, velocity, tellClosed));
    });
  };
  useImperativeHandle(ref, () => ({
    open() {
      isOpening.current = true;
      open();
    },
    close: () => close(),
  }));

  const content = useAnimatedRef<View>();
  useCoversSheets({ content, isFullscreen: type === 'fullscreen', isStanding });
  const startFrom = (size: MeasuredDimensions) => {
    'worklet';
    layout.set({ width: size.width, height: size.height });
    if (startPosition !== 'bottom') return;
    offset.set(size.height);
    open();
  };

  const bottomSheetRef = useRef<GestureType>(undefined);
  const { headerGestureHandler, contentGestureHandler, pull, letGo } = useMicroBottomSheetGestures({
    offset,
    layout,
    close,
    onReturned: tellReturned,
    scrollableContentOffsetY,
    contentSettings: { withRef: bottomSheetRef, enabled, ...panSettings },
  });

  const overlay = useAnimatedStyle(() => ({
    opacity: getOverlayOpacity(offset.get(), layout.get().height),
  }));
  const place = useAnimatedStyle(() => {
    const contentHeight = fixedHeight ?? layout.get().height;
    return {
      transform: [
        { translateY: getSheetTop({ offset: offset.get(), contentHeight, handleHeight, screenHeight }) },
      ],
    };
  });
  const background = backgroundColor ?? colors.g100;

  const leave = () => (Platform.OS === 'android' ? tellClosed() : close());
  return (
    <MicroBottomSheetContext
      value={{
        bottomSheetRef,
        scrollableContentOffsetY,
        animatedSheetState,
        enableContentPanningGesture: enabled,
        pull,
        letGo,
      }}
    >
      <MicroBottomSheetController containerRef={content} onMeasureCompletedWorklet={startFrom} />
      <SheetLayer
        label={label}
        isOpen
        onBack={leave}
        opacity={opacity}
        style={[{ width, height: screenHeight }, style]}
      >
        <Animated.View
          pointerEvents="none"
          style={[styles.overlay, { backgroundColor: colors.g500 }, overlay]}
        />
        <Animated.View style={[{ width: '100%', paddingTop: handleHeight }, place]}>
          <MicroBottomSheetHandle
            gesture={headerGestureHandler}
            backgroundColor={transparentHandle ? 'transparent' : background}
            style={handleStyle}
          />
          <View
            style={[styles.content, { backgroundColor: background }, transparentHandle && styles.roundTop]}
          >
            <GestureDetector gesture={contentGestureHandler}>
              <Animated.View
                ref={content}
                collapsable={false}
                onLayout={({ nativeEvent }) => layout.set(nativeEvent.layout)}
                style={[{ height: fixedHeight }, contentContainerStyle]}
              >
                {children}
              </Animated.View>
            </GestureDetector>
          </View>
        </Animated.View>
      </SheetLayer>
    </MicroBottomSheetContext>
  );
}

/** A separate component, so that measuring the sheet doesn't render it again. */
function MicroBottomSheetController(props: InitialHeight) {
  useInitialMicroBottomSheetHeight(props);
  return null;
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  content: { paddingTop: OVERLAP },
  roundTop: {
    paddingTop: 0, // here the handle leaves no gap
    borderTopLeftRadius: MICRO_BOTTOM_SHEET_BORDER_RADIUS,
    borderTopRightRadius: MICRO_BOTTOM_SHEET_BORDER_RADIUS,
    borderCurve: 'continuous',
    overflow: 'hidden',
  },
});
