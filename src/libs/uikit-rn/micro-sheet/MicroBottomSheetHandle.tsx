import type { Ref } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { GestureDetector, type PanGesture } from 'react-native-gesture-handler';
import { createStyleSheet, useStyleSheet } from '../theme';
import { MODAL_HEADER_HANDLER } from '../tokens';
import { MICRO_BOTTOM_SHEET_BORDER_RADIUS, MICRO_BOTTOM_SHEET_HANDLE_HEIGHT } from './geometry';

type MicroBottomSheetHandleProps = {
  ref?: Ref<View>;
  gesture: PanGesture;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
};

export function MicroBottomSheetHandle({
  ref,
  gesture,
  backgroundColor,
  style,
}: MicroBottomSheetHandleProps) {
  const styles = useStyleSheet(sheet);
  return (
    <GestureDetector gesture={gesture}>
      <View ref={ref} style={[styles.handle, backgroundColor ? { backgroundColor } : null, style]}>
        <View style={styles.grabber} />
      </View>
    </GestureDetector>
  );
}

const sheet = createStyleSheet(({ theme: { colors } }) => ({
  handle: {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 1,
    width: '100%',
    height: MICRO_BOTTOM_SHEET_HANDLE_HEIGHT,
    alignItems: 'center',
    borderTopLeftRadius: MICRO_BOTTOM_SHEET_BORDER_RADIUS,
    borderTopRightRadius: MICRO_BOTTOM_SHEET_BORDER_RADIUS,
    borderCurve: 'continuous',
    overflow: 'hidden',
    backgroundColor: colors.g100,
  },
  grabber: {
    marginTop: MODAL_HEADER_HANDLER.TOP_ALIGN,
    width: MODAL_HEADER_HANDLER.WIDTH,
    height: MODAL_HEADER_HANDLER.HEIGHT,
    borderRadius: MODAL_HEADER_HANDLER.BORDER_RADIUS,
    backgroundColor: colors.g400,
    opacity: 0.5,
  },
}));
