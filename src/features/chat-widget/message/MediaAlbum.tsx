import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { composeAlbum, type MessageImage } from '../core';
import { MediaTile } from './MediaTile';

type MediaAlbumProps = {
  images: MessageImage[];
  /** Without this, the pictures can't be pressed. */
  onImagePress?: (image: MessageImage, event: GestureResponderEvent) => void;
};

/** The maximum height in points, for a row with this many pictures. A tall picture can be larger if it is alone. */
export function getLineMaxHeight(imagesInLine: number, aspectRatio: number): number {
  if (imagesInLine === 1) return aspectRatio > 1 ? 120 : 300;
  return imagesInLine === 3 ? 120 : 160;
}

function nameOf(image: MessageImage, images: MessageImage[]): string {
  const number = images.findIndex(({ $key }) => $key === image.$key) + 1;
  return images.length > 1 ? `Открыть фотографию ${number} из ${images.length}` : 'Открыть фотографию';
}

/** The photos of a message, in rows. */
export function MediaAlbum({ images, onImagePress }: MediaAlbumProps) {
  const lines = composeAlbum(images);
  return (
    <View style={styles.album}>
      {lines.map((line, index) => (
        <View
          // oxlint-disable-next-line react/no-array-index-key -- lines have no other key
          key={index}
          style={[styles.line, index === 0 && styles.first, index === lines.length - 1 && styles.last]}
        >
          {line.map((image) => (
            <MediaTile
              key={image.$key}
              image={image}
              label={nameOf(image, images)}
              maxHeight={getLineMaxHeight(line.length, image.aspectRatio)}
              onPress={onImagePress}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

const gap = 2;
const topCorner = 18;
const bottomCorner = 8;
const styles = StyleSheet.create({
  album: { width: '100%', padding: gap, gap },
  line: { flexDirection: 'row', gap, overflow: 'hidden' },
  first: { borderTopLeftRadius: topCorner, borderTopRightRadius: topCorner },
  last: { borderBottomLeftRadius: bottomCorner, borderBottomRightRadius: bottomCorner },
});
