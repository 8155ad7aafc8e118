import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { normalizeUri } from '@core/endpoints';
import { useImageSize } from '../animation/useImageSize';
import { Loader } from '../loader/Loader';

type FullWidthImageProps = { src: string; alt?: string; style?: StyleProp<ViewStyle> };

/** A remote picture that fills the width and keeps its proportions. */
export function FullWidthImage({ src, alt, style }: FullWidthImageProps) {
  const uri = normalizeUri(src);
  const { size, isLoaded } = useImageSize(uri);
  // If the picture can't be measured, it is drawn as a square.
  const aspectRatio = size.width / (size.height || 1) || 1;
  return (
    <View style={[styles.container, style]}>
      {isLoaded ? (
        <Image
          source={{ uri }}
          accessible={Boolean(alt)}
          aria-label={alt}
          style={[styles.image, { aspectRatio }]}
        />
      ) : (
        <View style={styles.loader}>
          <Loader color="g500" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: 'row', justifyContent: 'center', width: '100%' },
  image: { width: '100%' },
  loader: { padding: 20 },
});
