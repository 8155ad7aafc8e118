// Sizes shared by a summary's answers and its publish button.
import { TOKENS } from '@libs/uikit-rn';

/** The order of layers: reminders are on top of the publish button. */
export const stackingContextConfig = { publishButton: 2, bottomSheet: 3 };

/** The sizes of the publish button's two lines of text. */
export const headerSize = 'xs';
export const contentSize = 's';
export const TOP = TOKENS.grid.containerVerticalContent;
export const BOTTOM = 8;
export const MARGIN_BETWEEN_TITLE_AND_CONTENT = 2;
export const PROFILES_ROW_HEIGHT = 26;
export const PROFILES_ROW_MARGIN_TOP = 8;

/** The visible height of the publish button at rest, above the system's bar. */
export const DEFAULT_ACTIVE_CREATE_BUTTON_HEIGHT =
  TOKENS.deprecatedFonts.heading[headerSize].lineHeight +
  TOKENS.deprecatedFonts.body[contentSize].lineHeight +
  TOP +
  BOTTOM +
  MARGIN_BETWEEN_TITLE_AND_CONTENT +
  PROFILES_ROW_HEIGHT +
  PROFILES_ROW_MARGIN_TOP;
