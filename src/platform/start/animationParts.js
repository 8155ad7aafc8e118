// Replaces the module that Reanimated's files share (see metro.config.cjs). The original prepares the animation of
// all 180 styles when the app starts; this one waits for the first view that animates one.
export * from 'react-native-reanimated/src/common/constants';
export * from 'react-native-reanimated/src/common/logger';
export * from 'react-native-reanimated/src/common/types';
export * from 'react-native-reanimated/src/common/utils';
export {
  createPropsBuilder,
  DynamicColorIOS,
  getCompoundComponentName,
  getPropsBuilder,
  getSeparatelyInterpolatedNestedProperties,
  isSupportedStyleProp,
  PlatformColor,
  processAspectRatio,
  processBoxShadow,
  processColor,
  processColorNumber,
  processColorsInProps,
  processFilter,
  processFontWeight,
  processGap,
  processInset,
  processInsetBlock,
  processInsetInline,
  processTransform,
  processTransformOrigin,
  registerComponentPropsBuilder,
  STYLE_PROPERTIES_CONFIG,
  stylePropsBuilder,
} from 'react-native-reanimated/src/common/style';
