export {
  deprecatedPredefinedAdaptedConfigForL as adaptFontSizePredefinedConfigForHeadingL,
  deprecatedPredefinedAdaptedConfigForM as adaptFontSizePredefinedConfigForHeadingM,
  useDeprecatedAdaptedHeadingSize as useAdaptedFontSize,
} from '../text/headingSize';
