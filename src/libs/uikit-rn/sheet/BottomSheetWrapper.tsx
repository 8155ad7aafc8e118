import BottomSheet, {
  BottomSheetHandle,
  type BottomSheetHandleProps,
  type BottomSheetBackgroundProps,
  type BottomSheetProps,
} from '@gorhom/bottom-sheet';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type SharedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistCallback } from '@core/hooks';
import { settle } from '../animation/motion';
import { useSheetTop } from '../insets/fullScreenHeight';
import { createStyleSheet, useStyleSheet } from '../theme';
import { MODAL_HEADER_HANDLER } from '../tokens';
import { BackdropContext, BottomSheetBackdropWrapper } from './BottomSheetBackdropWrapper';
import { BOTTOM_SHEET_BORDER_RADIUS, BOTTOM_SHEET_HANDLE_HEIGHT } from './constants';
import { ContentSize } from './ContentSize';
import { SheetLayer, useSheetFade } from './SheetLayer';

type BottomSheetWrapperProps = Omit<BottomSheetProps, 'backdropComponent'> & {
  ref?: Ref<BottomSheet>;
  /** The name for screen readers if the sheet has no heading. */
  label?: string;
  /** Not called if `onClose` is set. */
  onClosed?: () => void;
  /** Whether the back button closes the sheet. It never closes a sheet that can't be pulled down. */
  closesOnBack?: boolean;
  /** Called whenever the sheet stops at a snap point. Not called if `onChange` is set. */
  onOpened?: () => void;
  /** The index of the snap point where the backdrop has disappeared. */
  disappearsOnIndex?: number;
  backdropComponent?: BottomSheetProps['backdropComponent'] | null;
  /** Both come from `useBottomSheetDynamicSnapPoints`, for a sheet as high as its content. */
  contentHeight?: SharedValue<number>;
  handleHeight?: SharedValue<number>;
};

/**
 * The kit's sheet. It opens when mounted. It belongs to its screen, so anything that covers the screen also covers
 * the sheet.
 */
export function BottomSheetWrapper({
  ref,
  label,
  children,
  onClosed,
  closesOnBack = true,
  onOpened,
  disappearsOnIndex = -1,
  backgroundStyle,
  handleStyle,
  handleIndicatorStyle,
  containerStyle,
  contentHeight,
  handleHeight,
  snapPoints,
  animatedIndex,
  ...props
}: BottomSheetWrapperProps) {
  const styles = useStyleSheet(styleSheet);
  const top = useSheetTop();
  const sheet = useRef<BottomSheet>(null);
  const ownIndex = useSharedValue(-1);
  const index = animatedIndex ?? ownIndex;
  const [isOpen, setIsOpen] = useState(props.index !== -1);
  useAnimatedReaction(
    () => index.get() > -1,
    (isOpenNow, before) => {
      if (before !== null && isOpenNow !== before) scheduleOnRN(setIsOpen, isOpenNow);
    },
  );
  const { opacity, fadeOut } = useSheetFade();

  const closeNow = usePersistCallback(() => sheet.current?.close());
  const close = usePersistCallback(() =>
    fadeOut(() => {
      'worklet';
      scheduleOnRN(closeNow);
    }),
  );
  useImperativeHandle(ref, () => ({ ...sheet.current!, close }));
  // The library keeps calling what it had when the sheet started to close.
  const tellClosed = usePersistCallback(() => onClosed?.());

  const canClose = props.enablePanDownToClose !== false && Boolean(props.onClose ?? onClosed);
  const goBack = () => {
    if (canClose && closesOnBack) close();
    return canClose && closesOnBack;
  };

  return (
    <SheetLayer
      label={label}
      isOpen={isOpen}
      onBack={goBack}
      opacity={opacity}
      pointerEvents="box-none"
      style={[containerStyle, StyleSheet.absoluteFill]}
    >
      <BackdropContext value={{ disappearsOnIndex, close }}>
        <BottomSheet
          ref={sheet}
          backdropComponent={BottomSheetBackdropWrapper}
          onChange={(reached) => reached > -1 && onOpened?.()}
          onClose={tellClosed}
          backgroundStyle={[styles.background, backgroundStyle]}
          handleStyle={[styles.handle, handleStyle]}
          handleIndicatorStyle={[styles.grabber, handleIndicatorStyle]}
          enablePanDownToClose
          topInset={contentHeight ? top : 0} // other heights are percentages of the whole screen
          animationConfigs={settle}
          handleComponent={Handle}
          backgroundComponent={Background}
          // Otherwise, screen readers treat the whole content as a single element.
          accessible={false}
          accessibilityRole={null}
          accessibilityLabel={null}
          {...(props as BottomSheetProps)}
          animatedIndex={index}
          enableDynamicSizing={contentHeight !== undefined}
          snapPoints={contentHeight ? undefined : snapPoints}
        >
          {contentHeight && <ContentSize contentHeight={contentHeight} handleHeight={handleHeight} />}
          {children}
        </BottomSheet>
      </BackdropContext>
    </SheetLayer>
  );
}

/** Screen readers treat the library's own background as a separate element with an English name. */
const Background = ({ pointerEvents, style }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={style} />
);

const Handle = (props: BottomSheetHandleProps) => (
  <BottomSheetHandle {...props} accessible={false} accessibilityRole={null} accessibilityLabel={null} />
);

const styleSheet = createStyleSheet(({ theme: { colors } }) => ({
  background: {
    backgroundColor: colors.g100,
    borderRadius: BOTTOM_SHEET_BORDER_RADIUS,
    borderCurve: 'continuous',
  },
  handle: { height: BOTTOM_SHEET_HANDLE_HEIGHT },
  grabber: {
    width: MODAL_HEADER_HANDLER.WIDTH,
    backgroundColor: colors.g400,
    borderRadius: MODAL_HEADER_HANDLER.BORDER_RADIUS,
    height: MODAL_HEADER_HANDLER.HEIGHT,
    opacity: 0.5,
  },
}));
