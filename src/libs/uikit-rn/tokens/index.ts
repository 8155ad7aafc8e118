export { getScreenBreakpoint, type ScreenBreakpoint, useScreenBreakpoint } from './breakpoint';
export { changeRgbaAlpha } from './changeRgbaAlpha';
export type { ColorToken } from './colors';
export { type BodySize, fontFace, type FontToken, type HeadingSize, weights } from './fonts';
export {
  ANIMATED_HEADER_APPEARANCE_TIME,
  ANIMATED_HEADER_BACKGROUND_COLOR,
  ANIMATED_HEADER_BACKGROUND_OPACITY,
  ANIMATED_HEADER_BOTTOM_POSITION,
  ANIMATED_HEADER_HEADER_TOP_POSITION,
  ANIMATED_HEADER_MAX_SCROLL_BREAKPOINT,
  ANIMATED_HEADER_SCROLL_BREAKPOINTS,
  ANIMATED_HEADER_SCROLL_BREAKPOINTS_EXTENDED,
  ANIMATED_HEADER_SMALL_TITLE_BOTTOM_POSITION,
  ANIMATED_HEADER_TOP_OFSSET,
  MODAL_HEADER_HANDLER,
  NAVIGATION_SCROLLVIEW_PADDING,
  SAFE_TOP_FOR_UNSAFE_HEADER,
} from './headers';
export { TOKENS } from './tokens';
