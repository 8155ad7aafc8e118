import { useWindowDimensions } from 'react-native';
import { calcHeadingSize, type Theme, useFullScreenHeightWithWindowInsets, useTheme } from '@libs/uikit-rn';
import { getFloatingInputHeight, useMainScreenHeaderInsets } from '../mainScreenSizes';

export const BLOCK_HORIZONTAL_PADDING_PX = 24;

export const getHeadingPaddingTop = ({ spaces }: Theme) => spaces[5];
export const getInputBlockOffsets = ({ spaces }: Theme) => ({
  marginTop: spaces[6],
  marginBottom: spaces[8],
});
export const getWelcomeBlockPaddingBottom = ({ spaces }: Theme) => spaces[10];

/**
 * The picture fills the rest of the first screen. Only the heading of the next block is visible below it, to show
 * that there is more.
 */
export function useWelcomeBlockIconSize(title: string): { icon: { width: number; height: number } } {
  const theme = useTheme();
  const { fonts, spaces } = theme;
  const screenHeight = useFullScreenHeightWithWindowInsets({ safeHeight: false });
  const { height: headerHeight } = useMainScreenHeaderInsets();
  const width = useWindowDimensions().width - 2 * BLOCK_HORIZONTAL_PADDING_PX;
  const { numberOfLines } = calcHeadingSize(title, width, 3000, 'l');
  const titleHeight = numberOfLines * fonts.HeadingL.lineHeight + getHeadingPaddingTop(theme);
  const { marginTop, marginBottom } = getInputBlockOffsets(theme);
  const searchHeight = getFloatingInputHeight() + marginTop + marginBottom;
  const nextHeading = fonts.HeadingS.lineHeight + spaces[6] + spaces[5] + 16;
  const height =
    screenHeight -
    headerHeight -
    titleHeight -
    searchHeight -
    getWelcomeBlockPaddingBottom(theme) -
    nextHeading;
  return { icon: { width, height } };
}
