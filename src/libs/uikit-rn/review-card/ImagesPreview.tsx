import type { ComponentType } from 'react';
import { Image, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { Typography } from '../text/Typography';
import { createStyleSheet, useStyleSheet, useTheme } from '../theme';
import { TouchableScale } from '../touch/TouchableScale';
import { photoName } from './photoName';

export type PreviewImage = { id: string; url: string };

type PreviewRendererProps = {
  id: string;
  aspectRatio: number;
  source: { uri: string };
  style: StyleProp<ImageStyle>;
  borderRadius: number;
};

export type ImagesPreviewProps = {
  images: PreviewImage[];
  onPress?: (index: number) => void;
  /** Draws each photo. By default, a plain image. */
  ImageRenderer?: ComponentType<PreviewRendererProps>;
  /** The number of photos not shown. */
  extraImages: number;
};

const PlainImage = ({ source, style }: PreviewRendererProps) => <Image source={source} style={style} />;

/** A row of square photos. */
export function ImagesPreview({
  images,
  onPress,
  ImageRenderer = PlainImage,
  extraImages,
}: ImagesPreviewProps) {
  const styles = useStyleSheet(sheet);
  const { radii } = useTheme();
  return (
    <View style={styles.row}>
      {images.map(({ id, url }, index) => (
        <View key={id} style={[styles.cell, { width: `${100 / images.length}%` }]}>
          <TouchableScale
            aria-label={photoName(index, images.length, extraImages)}
            onPress={onPress && (() => onPress(index))}
          >
            <ImageRenderer
              id={id}
              aspectRatio={1}
              source={{ uri: url }}
              style={styles.photo}
              borderRadius={radii.m}
            />
            {extraImages > 0 && index === images.length - 1 && (
              <>
                <View style={styles.veil} />
                <View style={styles.extra}>
                  <Typography font="BodySSemiBold" color="g500">
                    {`+${extraImages}`}
                  </Typography>
                </View>
              </>
            )}
          </TouchableScale>
        </View>
      ))}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  row: { flexDirection: 'row', width: '100%' },
  cell: { maxWidth: '50%', paddingHorizontal: spaces[1] },
  photo: { width: '100%', aspectRatio: 1, borderRadius: radii.m },
  veil: { ...StyleSheet.absoluteFill, borderRadius: radii.m, backgroundColor: colors.g500, opacity: 0.32 },
  extra: {
    position: 'absolute',
    right: spaces[2],
    bottom: spaces[2],
    padding: spaces[1],
    borderRadius: radii.xs,
    backgroundColor: colors.g100,
  },
}));
