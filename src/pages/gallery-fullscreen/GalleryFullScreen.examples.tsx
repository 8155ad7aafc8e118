import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { webSite } from '@core/endpoints';
import { buildSharedGalleryPreviewImage, SCREENS, useVeltoNavigation, useVeltoRoute } from '@libs/navigation';
import { ExampleScreens } from '@libs/navigation/ExampleScreens';
import { TOKENS, Typography } from '@libs/uikit-rn';
import { createGalleryFullscreenStack } from './createGalleryFullscreenStack';

type Size = { width: number; height: number };

const work = (index: number, { width, height }: Size) => {
  const name = ['tap', 'washer', 'flowers', 'laptop', 'tiles'][index];
  return `${webSite}/pictures/works/${name}?n=${index}&width=${width}&height=${height}`;
};
const sizes: Size[] = [
  { width: 1600, height: 1200 },
  { width: 3024, height: 4032 },
  { width: 1080, height: 1920 },
  { width: 1200, height: 1200 },
  { width: 200, height: 200 },
];
const photos = sizes.map((size, index) => ({ id: `photo ${index}`, url: work(index, size) }));
/** The size in the chat. */
const smallCopy = ({ width, height }: Size): Size => ({ width: 300, height: (300 * height) / width });

type PhotoProps = { index: number; preview?: string; look: Size & { borderRadius: number } };

function Photo({ index, preview = photos[index]!.url, look: { borderRadius, ...size } }: PhotoProps) {
  const { navigate } = useVeltoNavigation();
  const { key: routeKey } = useVeltoRoute();
  const [Preview] = useState(() => buildSharedGalleryPreviewImage({ routeKey }));
  const { id } = photos[index]!;
  return (
    <Pressable
      role="button"
      aria-label={id}
      onPress={() => navigate(SCREENS.ROOT.GALLERY_FULLSCREEN, { images: photos, initialIndex: index })}
    >
      <Preview id={id} source={{ uri: preview }} borderRadius={borderRadius} style={size} />
    </Pressable>
  );
}

const square = { width: 64, height: 64, borderRadius: 12 };
const Row = () => (
  <View style={[styles.screen, styles.row]}>
    {photos.map(({ id }, index) => (
      <Photo key={id} index={index} look={square} />
    ))}
  </View>
);

/** Like the chat's list: turned upside down, so that it starts at the bottom, with each row turned back. */
const UpsideDown = () => (
  <View style={styles.screen}>
    <Typography font="HeadingS" style={styles.header}>
      Сергей Павлович
    </Typography>
    <ScrollView style={styles.flipped} contentContainerStyle={styles.messages}>
      {sizes.slice(0, 4).map((size, index) => (
        <View key={photos[index]!.id} style={styles.flipped}>
          <Photo
            index={index}
            preview={work(index, smallCopy(size))}
            look={{ width: 220, height: 260, borderRadius: 20 }}
          />
        </View>
      ))}
    </ScrollView>
  </View>
);

const beside = (Screen: () => React.ReactElement) => () => (
  <ExampleScreens>
    {(Stack) => (
      <>
        <Stack.Screen name={SCREENS.ROOT.MAIN_SCREEN} component={Screen} />
        {createGalleryFullscreenStack(Stack)}
      </>
    )}
  </ExampleScreens>
);
export const FromRow = beside(Row);
export const FromChat = beside(UpsideDown);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: TOKENS.colors.g100 },
  row: { flexDirection: 'row', gap: 8, padding: 16, paddingTop: 120 },
  header: { padding: 16, paddingTop: 56 },
  flipped: { transform: [{ scaleY: -1 }] },
  messages: { gap: 16, padding: 16 },
});
