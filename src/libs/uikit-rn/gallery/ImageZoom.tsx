import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { Stage } from './stage';
import { pullProgress } from './swipes';

export type ImageZoomProps = ViewProps & {
  /** The size of the frame. */
  cropWidth: number;
  cropHeight: number;
  /** The size of the picture after fitting it into the frame. */
  imageWidth: number;
  imageHeight: number;
  /** Whether this is the gallery's current picture. */
  isActive?: boolean;
  page: number;
  stage: Stage;
  children: ReactNode;
};

/** The frame in which one of the gallery's pictures can be moved and zoomed. */
export function ImageZoom({
  cropWidth,
  cropHeight,
  imageWidth,
  imageHeight,
  isActive = false,
  page,
  stage,
  style,
  children,
  ...props
}: ImageZoomProps) {
  const { pictures, zoom, pull } = stage;
  useEffect(() => {
    pictures.modify((sizes) => {
      'worklet';
      sizes[page] = { width: imageWidth, height: imageHeight };
      return sizes;
    });
  }, [pictures, page, imageWidth, imageHeight]);

  const moved = useAnimatedStyle(() => {
    if (stage.page.get() !== page) return { transform: [{ translateX: 0 }, { translateY: 0 }, { scale: 1 }] };
    const { scale, x, y } = zoom.get();
    const out = pull.get();
    return {
      transform: [
        { translateX: x + out.x },
        { translateY: y + out.y },
        { scale: scale * (1 - 0.25 * pullProgress(out.y, cropHeight)) },
      ],
    };
  });
  return (
    <View
      {...props}
      aria-hidden={!isActive}
      style={[styles.frame, { width: cropWidth, height: cropHeight }, style]}
    >
      <Animated.View style={[{ width: imageWidth, height: imageHeight }, moved]}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
