// Replaces React Native's colour parser (see metro.config.cjs), which tries up to eight patterns for every colour
// of every view. An app uses few colours, so this parses each one only once.
import read from '@react-native/normalize-colors';

const known = new Map();

export default (color) => {
  if (!known.has(color)) known.set(color, read(color));
  return known.get(color);
};
