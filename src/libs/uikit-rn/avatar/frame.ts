import type { ColorValue, ImageStyle, ViewStyle } from 'react-native';
import { type AvatarShape, getBorderRadius, getContainerWidthAndHeightWithBorder } from './sizes';

export type AvatarFrame = AvatarShape & { borderWidth?: number; borderColor?: ColorValue };

/** The style must include a size. */
export type BarePictureProps = { source?: { uri?: string }; style: ImageStyle };

/** The shape that clips the picture, its placeholder and its skeleton. */
export const frameStyle = ({ size, circled, borderWidth = 0, borderColor }: AvatarFrame): ViewStyle => ({
  ...getContainerWidthAndHeightWithBorder({ size, circled, borderWidth }),
  ...getBorderRadius({ size, circled }),
  borderCurve: 'continuous',
  borderWidth,
  borderColor,
  overflow: 'hidden',
});
