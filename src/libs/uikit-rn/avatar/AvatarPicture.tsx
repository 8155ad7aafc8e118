import { type ComponentType, type PropsWithChildren, type Ref, useState } from 'react';
import { Image, type ImageProps, StyleSheet, View } from 'react-native';
import { withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { createAnimatedFunctionComponent } from '../animation/createAnimatedFunctionComponent';
import { useLateSharedValue } from '../animation/useLateSharedValue';
import { Skeleton } from '../skeleton/Skeleton';
import { type AvatarFrame, frameStyle } from './frame';
import { getWidthAndHeightValue } from './sizes';

export type PictureProps = Omit<ImageProps, 'source' | 'style' | 'borderRadius'> & {
  ref?: Ref<Image>;
  /** Hides the grey block while the picture loads. */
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
  const { isLoading, opacity, showSkeleton, hideSkeleton } = useLoadSkeleton();
  const clipped = frameStyle(frame);
  const picture = (
    <Image
      {...image}
      source={img}
      resizeMode="cover"
      style={getWidthAndHeightValue(frame)}
      onLoadStart={() => {
        showSkeleton();
        onLoadStart?.();
      }}
      onLoadEnd={() => {
        hideSkeleton();
        onLoadEnd?.();
      }}
    />
  );
  return (
    <>
      <View testID="uiAvatarImg" style={[clipped, styles.centered]}>
        {ImgWrapper ? <ImgWrapper>{picture}</ImgWrapper> : picture}
      </View>
      {!noLoadSkeleton && isLoading && (
        <AnimatedSkeleton style={[clipped, styles.over, opacity && { opacity }]} />
      )}
    </>
  );
}

const AnimatedSkeleton = createAnimatedFunctionComponent(Skeleton);

/** Only mounted while the picture loads and fades in: otherwise its animation would keep running unseen. */
function useLoadSkeleton() {
  const [isLoading, setLoading] = useState(false);
  const [opacity, moveOpacity] = useLateSharedValue(1);
  return {
    isLoading,
    opacity,
    showSkeleton: () => {
      setLoading(true);
      if (opacity) moveOpacity(1);
    },
    hideSkeleton: () =>
      moveOpacity(
        withTiming(0, { duration: 200 }, (isFinished) => {
          if (isFinished) scheduleOnRN(setLoading, false);
        }),
      ),
  };
}

const styles = StyleSheet.create({
  centered: { alignItems: 'center' },
  over: { position: 'absolute', pointerEvents: 'none' },
});
