import type { ColorValue, ViewStyle } from 'react-native';
import { type AvatarShape, getBorderRadius, getContainerWidthAndHeightWithBorder } from './sizes';

export type AvatarFrame = AvatarShape & { borderWidth?: number; borderColor?: ColorValue };

/** The shape to which the picture, its placeholder and its skeleton are clipped. */
export const frameStyle = ({ size, circled, borderWidth = 0, borderColor }: AvatarFrame): ViewStyle => ({
  ...getContainerWidthAndHeightWithBorder({ size, circled, borderWidth }),
  ...getBorderRadius({ size, circled }),
  borderCurve: 'continuous',
  borderWidth,
  borderColor,
  overflow: 'hidden',
});
