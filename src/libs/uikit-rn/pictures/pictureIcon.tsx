import { Image, type ImageProps, type ImageRequireSource } from 'react-native';

type PictureIconProps = Omit<ImageProps, 'source' | 'width' | 'height'> & {
  width?: number;
  height?: number;
  /** Without a colour, the picture keeps its own. */
  color?: string;
};

/**
 * Creates an icon from a picture, which is faster to draw than a vector in long lists. `normal` contains the
 * default values.
 */
export const pictureIcon = (
  picture: ImageRequireSource,
  normal?: Pick<PictureIconProps, 'width' | 'height' | 'color'>,
) =>
  function PictureIcon(given: PictureIconProps) {
    const { width, height, color, style, ...props } = { ...normal, ...given };
    return (
      <Image
        source={picture}
        defaultSource={picture}
        tintColor={color}
        resizeMode="contain"
        style={[{ width, height }, style]}
        {...props}
      />
    );
  };
