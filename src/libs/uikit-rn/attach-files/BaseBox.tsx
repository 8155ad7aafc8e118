import type { ReactNode } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { createStyleSheet, useStyleSheet } from '../theme';
import { CloseButton } from './CloseButton';

/** The width and height of a tile. Tiles without a size fill the available width. */
const SIZES = { m: 101, s: 80 };
export type TileSize = keyof typeof SIZES;

/** Props shared by all tiles. */
export type TileProps = {
  size?: TileSize;
  hasCloseButton?: boolean;
  onPress?: () => void;
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  backgroundMode?: 'white';
  /** Applied to the square itself. */
  additionalDefaultContentWrapperStyles?: StyleProp<ViewStyle>;
  'aria-label'?: string;
};

/** The frame of every tile: a pressable square with a remove button. */
export function BaseBox({
  children,
  size,
  hasCloseButton = false,
  onPress,
  onClose,
  style,
  testID,
  backgroundMode,
  additionalDefaultContentWrapperStyles,
  'aria-label': label,
}: TileProps & { children?: ReactNode }) {
  const styles = useStyleSheet(sheet);
  const square = {
    'aria-label': label,
    testID,
    style: [styles.square, backgroundMode === 'white' && styles.white, additionalDefaultContentWrapperStyles],
    children,
  };
  // The remove button is outside the pressable square, because screen readers would not find it inside.
  return (
    <View style={[style, size ? { width: SIZES[size], height: SIZES[size] } : styles.wide]}>
      {onPress ? <Pressable role="button" onPress={onPress} {...square} /> : <View accessible {...square} />}
      {hasCloseButton && <CloseButton onPress={onClose} />}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, radii } }) => ({
  wide: { width: '100%' },
  square: {
    width: '100%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radii.m,
    borderCurve: 'continuous',
    backgroundColor: colors.g200,
  },
  white: { backgroundColor: colors.g100 },
}));
