// Replaces the package `color` (see metro.config.cjs), which prepares all its conversions when it loads. The stack
// navigator only uses it to check whether a background is transparent.
import { processColor } from 'react-native';

export default (color) => ({ alpha: () => (processColor(color) >>> 24) / 255 });
