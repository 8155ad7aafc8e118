import { Image, type ImageProps, type ImageRequireSource } from 'react-native';
import additionalRateStarBottom from '../pictures/icon48Png/additionalRateStarBottom.png';
import additionalRateStarTop from '../pictures/icon48Png/additionalRateStarTop.png';
import rateStar from '../pictures/icon48Png/rateStar.png';

type StarPictureProps = Omit<ImageProps, 'source' | 'width' | 'height'> & {
  width?: number;
  height?: number;
  /** Without it the picture keeps its own colours. */
  color?: string;
};

/** In long lists pictures are drawn faster than vectors. */
const starPicture = (picture: ImageRequireSource) =>
  function StarPicture({ width, height, color, style, ...props }: StarPictureProps) {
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

export const IconRateStar = starPicture(rateStar);
export const IconAdditionalRateStarTop = starPicture(additionalRateStarTop);
export const IconAdditionalRateStarBottom = starPicture(additionalRateStarBottom);
