import { useState } from 'react';
import { type DimensionValue, type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native';
import { Spinner, TOKENS } from '@libs/uikit-rn';
import type { AlbumImage, MessageImage } from '../core';
import { useOptions } from '../options/useOptions';
import { resolveImageSource } from './resolveImageSource';

type MediaTileProps = {
  image: AlbumImage<MessageImage>;
  /** Describes what a press does, for screen readers. */
  label: string;
  maxHeight: number;
  onPress?: (image: MessageImage, event: GestureResponderEvent) => void;
};

/** A photo, covered by an overlay until it has loaded. */
export function MediaTile({ image, label, maxHeight, onPress }: MediaTileProps) {
  const { ImageRenderer } = useOptions().swap;
  const [isLoading, setLoading] = useState(true);
  const { _id, previewUrl, aspectRatio } = image;
  const width = image.gridBasis as DimensionValue;
  const style = [styles.tile, { flexBasis: width, width }];
  const content = (
    <>
      {/* The row is as high as its highest picture. Phones don't stretch a view with proportions of its own. */}
      <View style={[styles.size, { aspectRatio, maxHeight }]} />
      <ImageRenderer
        id={_id}
        source={resolveImageSource(previewUrl)}
        blurRadius={isLoading ? 2 : 0}
        resizeMode="cover"
        style={styles.picture}
        onLoad={() => setLoading(false)}
      />
      {isLoading && (
        <View style={styles.veil}>
          <Spinner width={32} height={32} color={TOKENS.colors.g450} />
        </View>
      )}
    </>
  );
  if (!onPress) return <View style={style}>{content}</View>;
  return (
    <Pressable role="button" aria-label={label} onPress={(event) => onPress(image, event)} style={style}>
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { flexGrow: 1, flexShrink: 1, minWidth: 70 },
  size: { width: '100%', minHeight: 120 },
  picture: StyleSheet.absoluteFill,
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.75)',
  },
});
