import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useNaturalSize } from '@libs/uikit-rn';

type HtmlImageProps = { uri: string; alt?: string; style: StyleProp<ViewStyle> };

/** Shows the image at its natural size, but never wider than the message. */
export function HtmlImage({ uri, alt, style }: HtmlImageProps) {
  const natural = useNaturalSize(uri, Boolean(uri));
  if (natural.state !== 'success') return null;
  const { width, height } = natural.size;
  return (
    <View style={[styles.frame, { width, aspectRatio: width / height }, style]}>
      <Image source={{ uri }} alt={alt} style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { maxWidth: '100%' },
  picture: { width: '100%', height: '100%' },
});
