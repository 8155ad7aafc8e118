import { type ComponentType, type PropsWithChildren, type Ref, useState } from 'react';
import { Image, type ImageProps, StyleSheet, View } from 'react-native';
import Animated, { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Skeleton } from '../skeleton/Skeleton';
import { type AvatarFrame, frameStyle } from './frame';
import { getWidthAndHeightValue } from './sizes';

export type PictureProps = Omit<ImageProps, 'source' | 'style' | 'borderRadius'> & {
  ref?: Ref<Image>;
  /** No grey block while the picture loads. */
  noLoadSkeleton?: boolean;
  /** Wraps the image element. */
  ImgWrapper?: ComponentType<PropsWithChildren>;
};

type AvatarPictureProps = PictureProps & { img: { uri?: string }; frame: AvatarFrame };

export function AvatarPicture({
  img,
  frame,
  noLoadSkeleton = false,
  ImgWrapper,
  onLoadStart,
  onLoadEnd,
  ...image
}: AvatarPictureProps) {
  const skeleton = useLoadSkeleton();
  const clipped = frameStyle(frame);
  const picture = (
    <Image
      {...image}
      source={img}
      resizeMode="cover"
      style={getWidthAndHeightValue(frame)}
      onLoadStart={() => {
        skeleton.show();
        onLoadStart?.();
      }}
      onLoadEnd={() => {
        skeleton.hide();
        onLoadEnd?.();
      }}
    />
  );
  return (
    <>
      <View testID="uiAvatarImg" style={[clipped, styles.centered]}>
        {ImgWrapper ? <ImgWrapper>{picture}</ImgWrapper> : picture}
      </View>
      {!noLoadSkeleton && skeleton.isMounted && (
        <Animated.View style={[clipped, styles.over, { opacity: skeleton.opacity }]}>
          <Skeleton cover />
        </Animated.View>
      )}
    </>
  );
}

/**
 * Hidden until the picture starts to load. After its fade it is unmounted, because its animation would run on unseen.
 */
function useLoadSkeleton() {
  const [isMounted, setMounted] = useState(true);
  const opacity = useSharedValue(0);
  return {
    isMounted,
    opacity,
    show: () => {
      setMounted(true);
      opacity.set(1);
    },
    hide: () =>
      opacity.set(
        withTiming(0, { duration: 200 }, (isFinished) => {
          if (isFinished) scheduleOnRN(setMounted, false);
        }),
      ),
  };
}

const styles = StyleSheet.create({
  centered: { alignItems: 'center' },
  over: { position: 'absolute', pointerEvents: 'none' },
});
