// Stands in for the package `color` (see metro.config.cjs), which prepares all conversions when it loads. The stack only
// asks it whether a background can be seen through.
import { processColor } from 'react-native';

export default (color) => ({ alpha: () => (processColor(color) >>> 24) / 255 });
