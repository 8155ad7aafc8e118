import { type ComponentType, useEffect, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { DeprecatedTypography, type DeprecatedTypographyProps } from '../text/DeprecatedTypography';
import { createStyleSheet, useStyleSheet } from '../theme';
import { BaseBox, type TileProps } from './BaseBox';

/** The component also receives all the tile's props. */
export type ImageRendererProps = {
  id: string;
  aspectRatio: number;
  source?: ImageSourcePropType;
  style: StyleProp<ImageStyle>;
  testID: string;
};

export type PreviewProps = TileProps & {
  id?: string;
  imgPreview?: ImageSourcePropType;
  /** The address of the full-size picture, which replaces the preview once loaded. */
  imgOriginal?: string;
  text?: string;
  textProps?: DeprecatedTypographyProps;
  textBlockStyle?: StyleProp<ViewStyle>;
  ImageRenderer?: ComponentType<ImageRendererProps>;
};

export function AttachFilesPreview(props: PreviewProps) {
  const styles = useStyleSheet(sheet);
  const { id = 'preview', imgPreview, imgOriginal, text, textProps, textBlockStyle } = props;
  const { ImageRenderer = DefaultImageRenderer } = props;
  const source = useBestPicture(imgPreview, imgOriginal);
  return (
    <BaseBox aria-label={text ? `Фото, ${text}` : 'Фото'} {...props}>
      <ImageRenderer
        aspectRatio={1}
        {...props}
        id={id}
        testID="uiAttachFilesPreview"
        style={styles.picture}
        source={source}
      />
      {text && (
        <View style={[styles.textBlock, textBlockStyle]}>
          <DeprecatedTypography size="s" semibold color="g100" {...textProps}>
            {text}
          </DeprecatedTypography>
        </View>
      )}
    </BaseBox>
  );
}

const DefaultImageRenderer = ({ source, style, testID }: ImageRendererProps) => (
  <Image source={source} style={style} testID={testID} />
);

/** Returns the preview until the full-size picture is cached, so that there is no gap between them. */
function useBestPicture(preview?: ImageSourcePropType, original?: string) {
  const [source, setSource] = useState(preview);
  useEffect(() => {
    if (!original) return undefined;
    let isWanted = true;
    const fetchOriginal = async () => {
      // Browsers return undefined on success.
      const isCached = (await Image.prefetch(original)) as boolean | undefined;
      if (isWanted && isCached !== false) setSource({ uri: original });
    };
    fetchOriginal().catch(() => {}); // The preview stays.
    return () => {
      isWanted = false;
    };
  }, [original]);
  return source;
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  picture: { width: '100%', height: '100%' },
  textBlock: {
    position: 'absolute',
    right: spaces[2],
    bottom: spaces[2],
    shadowRadius: 2,
    shadowOpacity: 0.9,
    shadowColor: colors.g500,
  },
}));
