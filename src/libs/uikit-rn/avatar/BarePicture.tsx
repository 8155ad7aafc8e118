import { Image } from 'react-native';
import type { BarePictureProps } from './frame';

/** A picture that fills its container and doesn't report when it has loaded. */
export const BarePicture = (props: BarePictureProps) => <Image {...props} />;
