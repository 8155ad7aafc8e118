import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { createStyleSheet, TouchableScale, Typography, useStyleSheet } from '@libs/uikit-rn';

type AdviceTileProps = {
  title: string;
  picture: ImageSourcePropType;
  /** The picture's size and position. The space to its right is always the same. */
  pictureStyle: StyleProp<ImageStyle>;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A tile that opens useful advice. */
export function AdviceTile({ title, picture, pictureStyle, onPress, style, children }: AdviceTileProps) {
  const styles = useStyleSheet(sheet);
  return (
    <TouchableScale onPress={onPress} style={[styles.tile, style]}>
      <Typography font="HeadingXS">{title}</Typography>
      {children}
      <Image source={picture} resizeMode="cover" style={[styles.picture, pictureStyle]} />
    </TouchableScale>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  tile: {
    flex: 1,
    height: 154,
    padding: spaces[4],
    paddingRight: spaces[1], // otherwise, longer titles would not fit on small phones
    borderRadius: radii.l,
    borderCurve: 'continuous',
    overflow: 'hidden',
    backgroundColor: colors.g200,
  },
  picture: { position: 'absolute', right: spaces[4] },
}));
