import { Image, type ImageProps, type ImageRequireSource } from 'react-native';

type PictureIconProps = Omit<ImageProps, 'source' | 'width' | 'height'> & {
  width?: number;
  height?: number;
  /** Without it the picture keeps its own colours. */
  color?: string;
};

/** Makes an icon of a picture: in long lists it is drawn faster than a vector. `normal` holds where nothing is given. */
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
