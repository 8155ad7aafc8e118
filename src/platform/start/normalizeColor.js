// Stands in for React Native's reading of colours (see metro.config.cjs), which tries up to eight patterns on each colour
// of each view. An app has few colours, so each is read once.
import read from '@react-native/normalize-colors';

const known = new Map();

export default (color) => {
  if (!known.has(color)) known.set(color, read(color));
  return known.get(color);
};
