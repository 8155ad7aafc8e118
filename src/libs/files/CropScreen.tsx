import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { FadeIn, useAnimatedStyle } from 'react-native-reanimated';
import { usePersistCallback } from '@core/hooks';
import {
  Button,
  ButtonsGroup,
  changeRgbaAlpha,
  createStyleSheet,
  Spinner,
  Typography,
  useImageSize,
  useStatusBarStyle,
  useStyleSheet,
  useTheme,
  useWindowInsets,
} from '@libs/uikit-rn';
import { useMouse } from '@libs/uikit-rn/gallery/useMouse';
import { useDialog } from '@libs/uikit-rn/sheet/useDialog';
import { photos, PickerError, type PickedPhoto } from '@platform/files';
import { coverFrame, fitFrame, partInFrame } from './cropFrame';
import type { PhotoRequest } from './photoRequest';
import { useCropGestures } from './useCropGestures';

type CropScreenProps = {
  photo: PickedPhoto;
  request: PhotoRequest;
  onCropped: (cropped: PickedPhoto) => void;
  onFailed: (error: unknown) => void;
};

/** How many points the dark area extends beyond the frame, which is more than any screen needs. */
const shade = 2000;

/** Covers the whole app. The customer moves the photo behind the frame to choose which part to keep. */
export function CropScreen({ photo, request, onCropped, onFailed }: CropScreenProps) {
  const styles = useStyleSheet(sheet);
  const { colors, grids } = useTheme();
  useStatusBarStyle({ barStyle: 'light-content', animated: true });
  const insets = useWindowInsets();
  const [stage, setStage] = useState(useWindowDimensions());
  const { size, isLoaded } = useImageSize(photo.path);
  const [isSaving, setSaving] = useState(false);
  const isDrawable = size.width > 0;

  const margin = grids.containerHorizontalContent;
  const room = { width: stage.width - 2 * margin, height: stage.height - 2 * margin };
  const frame = fitFrame(request, room);
  const drawn = isDrawable ? coverFrame(size, frame) : frame;
  const { zoom, gesture, zoomBy } = useCropGestures(drawn, frame, stage);
  const moved = useAnimatedStyle(() => {
    const { scale, x, y } = zoom.get();
    return { transform: [{ translateX: x }, { translateY: y }, { scale }] };
  });

  const fail = usePersistCallback(onFailed);
  useEffect(() => {
    if (isLoaded && !isDrawable) fail(new Error('The picked photo cannot be read'));
  }, [isLoaded, isDrawable, fail]);
  const cancel = () => onFailed(new PickerError('E_PICKER_CANCELLED'));
  const save = async () => {
    setSaving(true);
    try {
      const { width, height } = request;
      const part = partInFrame(size, frame, zoom.get());
      onCropped(await photos.toJpeg(photo, { part, size: { width, height } }));
    } catch (error) {
      onFailed(error);
    }
  };

  const screen = useRef<View>(null);
  const stageRef = useRef<View>(null);
  useDialog(screen, {
    isOpen: true,
    onBack: () => {
      if (!isSaving) cancel();
    },
  });
  useMouse(stageRef, { zoomBy, turnBy: () => {} });
  return (
    <Animated.View
      ref={screen}
      entering={FadeIn.duration(200)}
      role="dialog"
      aria-modal
      aria-label={request.cropperToolbarTitle || 'Фото'}
      style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom + margin }]}
    >
      <GestureDetector gesture={gesture}>
        <View
          ref={stageRef}
          style={styles.stage}
          onLayout={({ nativeEvent: { layout } }) => setStage({ ...stage, ...layout })}
        >
          {isDrawable && <Animated.Image source={{ uri: photo.path }} style={[drawn, moved]} />}
          <View
            pointerEvents="none"
            style={[styles.shade, { width: frame.width + 2 * shade, height: frame.height + 2 * shade }]}
          />
          {(!isDrawable || isSaving) && (
            <View style={styles.loading}>
              <Spinner color={colors.g100} />
              <Typography color="g100">{request.loadingLabelText}</Typography>
            </View>
          )}
        </View>
      </GestureDetector>
      <ButtonsGroup style={styles.buttons}>
        <Button color="g200" disabled={isSaving} onPress={cancel}>
          {request.cropperCancelText}
        </Button>
        <Button color="veltoBrand" disabled={!isDrawable || isSaving} onPress={() => void save()}>
          {request.cropperChooseText}
        </Button>
      </ButtonsGroup>
    </Animated.View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, grids, radii, spaces } }) => ({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: colors.tempDark },
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  shade: {
    position: 'absolute',
    borderWidth: shade,
    borderRadius: shade + radii.m,
    borderColor: changeRgbaAlpha(colors.tempDark, 0.7),
  },
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces[3],
    backgroundColor: changeRgbaAlpha(colors.tempDark, 0.7),
  },
  buttons: {
    paddingTop: grids.containerHorizontalContent,
    paddingHorizontal: grids.containerHorizontalContent,
  },
}));
