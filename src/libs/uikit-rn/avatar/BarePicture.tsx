import { Image } from 'react-native';
import type { BarePictureProps } from './frame';

/** A picture that fills its place, and tells nobody when it has come. */
export const BarePicture = (props: BarePictureProps) => <Image {...props} />;
