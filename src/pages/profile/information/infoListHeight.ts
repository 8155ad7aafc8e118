import { BOTTOM_SHEET_HANDLE_HEIGHT } from '@libs/uikit-rn';

type Measures = {
  /** The maximum height of a sheet. */
  full: number;
  /** The height of the title and the list, or 0 until it has been measured. */
  content: number;
  bottomInset: number;
};

/** A sheet with a short list is as high as its content. Others fill the screen. */
export function getInfoListHeight({ full, content, bottomInset }: Measures): number {
  if (content === 0) return full;
  const height = BOTTOM_SHEET_HANDLE_HEIGHT + content;
  return height < full / 2 ? height + bottomInset : full;
}
