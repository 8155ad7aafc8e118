import { type ComponentType, type ReactNode, type Ref, useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { css, useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistCallback } from '@core/hooks';
import { useStatusBarStyle } from '../animation/useStatusBarStyle';
import { getBottomBarBottomPadding } from '../bottom-bar/BottomBar';
import { createStyleSheet, useStyleSheet } from '../theme';
import type { Size } from './fitImage';
import { GalleryHeader } from './GalleryHeader';
import { ImageGalleryFooter } from './ImageGalleryFooter';
import { type GalleryImage, type ImageRendererProps, ImageZoomLazy } from './ImageZoomLazy';
import { useStage } from './stage';
import { pullProgress } from './swipes';
import { pageGap, useGalleryGestures } from './useGalleryGestures';
import { useMouse } from './useMouse';
import { atRest } from './zoom';

/** The distance from the current page up to which pictures are loaded, and up to which loaded ones are kept. */
const loadedPages = 1;
const keptPages = 2;

type ImageGalleryProps = {
  ref?: Ref<View>;
  imageUrls: GalleryImage[];
  initialIndex?: number;
  /** Lets the customer close the gallery by swiping down. */
  enableSwipeDown?: boolean;
  /** Called while a picture is swiped down, with values from 1 (in place) to 0 (gone). */
  onSwipeDown?: (value: number) => void;
  /** Called when a swipe has closed the gallery. */
  onSwipeDownEnd?: () => void;
  /** Leaves a swiped picture where it was released, so that a transition can continue from there. */
  keepsSwipedPicture?: boolean;
  imageRenderer?: ComponentType<ImageRendererProps>;
  /** Called when the current picture changes. */
  onSelectPhoto?: (index: number) => void;
  additionalInsetBottom?: number;
  renderHeader?: (index: number) => ReactNode;
  renderFooter?: (index: number) => ReactNode;
};

/** A full-screen gallery with paging, zooming, and swiping down to close. */
export function ImageGallery({
  ref,
  imageUrls,
  initialIndex = 0,
  enableSwipeDown = false,
  onSwipeDown,
  onSwipeDownEnd,
  keepsSwipedPicture = false,
  imageRenderer,
  onSelectPhoto,
  additionalInsetBottom = 0,
  renderHeader,
  renderFooter,
}: ImageGalleryProps) {
  const styles = useStyleSheet(sheet);
  useStatusBarStyle({ barStyle: 'light-content', animated: true });
  const safe = useSafeAreaInsets();
  const [frame, setFrame] = useState<Size>(useWindowDimensions());

  const count = imageUrls.length;
  const lastPage = Math.max(count - 1, 0);
  const [page, setPage] = useState(initialIndex);
  const shown = Math.min(page, lastPage);

  const stage = useStage(shown);
  const reportPull = usePersistCallback((value: number) => onSwipeDown?.(value));
  const { gesture, turnBy, zoomBy } = useGalleryGestures({
    stage,
    frame,
    lastPage,
    canSwipeDown: enableSwipeDown,
    keepsSwipedPicture,
    onSwipeDown: onSwipeDown && reportPull,
    onSwipeDownEnd: usePersistCallback(() => onSwipeDownEnd?.()),
  });
  const showPage = usePersistCallback((next: number) => {
    setPage(next);
    onSelectPhoto?.(next);
  });
  useAnimatedReaction(
    () => Math.min(Math.max(Math.round(stage.position.get()), 0), lastPage),
    (next, before) => {
      if (before !== null && next !== before) scheduleOnRN(showPage, next);
    },
  );
  const closeGap = usePersistCallback(() => {
    stage.zoom.set(atRest);
    turnBy(0);
  });
  useEffect(closeGap, [count, closeGap]);

  const stageRef = useRef<View>(null);
  useMouse(stageRef, { zoomBy, turnBy });

  const { position, pull } = stage;
  const track = useAnimatedStyle(() => ({
    transform: [{ translateX: -position.get() * (frame.width + pageGap) }],
  }));
  const background = useAnimatedStyle(() => ({ opacity: 1 - pullProgress(pull.get().y, frame.height) }));
  const overlay = useAnimatedStyle(() => ({
    opacity: Math.max(1 - 3 * pullProgress(pull.get().y, frame.height), 0),
  }));
  return (
    <Animated.View ref={ref} style={[styles.gallery, appearing.softly]}>
      <Animated.View style={[styles.background, background]} />
      <GestureDetector gesture={gesture}>
        <View
          ref={stageRef}
          role="slider"
          accessible
          aria-label="Фото"
          aria-valuemin={1}
          aria-valuemax={lastPage + 1}
          aria-valuenow={shown + 1}
          aria-valuetext={`${shown + 1} из ${count}`}
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={({ nativeEvent }) => turnBy(nativeEvent.actionName === 'increment' ? 1 : -1)}
          style={styles.stage}
          onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout)}
        >
          <Animated.View style={track}>
            {pagesAround(shown, lastPage).map((each) => {
              const image = imageUrls[each];
              return (
                image && (
                  <View key={each} style={[styles.page, { left: each * (frame.width + pageGap) }]}>
                    <ImageZoomLazy
                      image={image}
                      imageRenderer={imageRenderer}
                      page={each}
                      stage={stage}
                      isActive={each === shown}
                      enabled={Math.abs(each - shown) <= loadedPages}
                      cropWidth={frame.width}
                      cropHeight={frame.height}
                    />
                  </View>
                )
              );
            })}
          </Animated.View>
        </View>
      </GestureDetector>
      <View
        style={[
          styles.overlay,
          {
            paddingTop: safe.top,
            paddingBottom: getBottomBarBottomPadding(safe.bottom + additionalInsetBottom),
          },
        ]}
      >
        <Animated.View style={overlay}>{count > 0 && renderFooter?.(shown)}</Animated.View>
        <Animated.View style={overlay}>{renderHeader?.(shown)}</Animated.View>
      </View>
    </Animated.View>
  );
}

function pagesAround(shown: number, lastPage: number): number[] {
  const first = Math.max(shown - keptPages, 0);
  const last = Math.min(shown + keptPages, lastPage);
  return Array.from({ length: last - first + 1 }, (_, index) => first + index);
}

ImageGallery.Header = GalleryHeader;
ImageGallery.Footer = ImageGalleryFooter;

const appearing = css.create({
  softly: { animationName: { from: { opacity: 0 }, to: { opacity: 1 } }, animationDuration: 200 },
});
const sheet = createStyleSheet(({ theme: { colors } }) => ({
  gallery: { flex: 1, overflow: 'hidden' },
  background: { ...StyleSheet.absoluteFill, backgroundColor: colors.g500 },
  stage: { flex: 1 },
  page: { position: 'absolute', top: 0 },
  // The header comes last, so that it is drawn on top of everything the footer adds to the picture.
  overlay: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'column-reverse',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
}));
