import { BOTTOM_SHEET_HANDLE_HEIGHT } from '@libs/uikit-rn';

export const COLUMNS = 3;
const PHOTO_GAP = 8;

type Measures = {
  /** The maximum height of a sheet. */
  full: number;
  photosCount: number;
  photoWidth: number;
  /** 0 until it has been measured. */
  header: number;
  bottomInset: number;
  /** The space below the photos. */
  space: number;
};

export const getPhotoWidth = (windowWidth: number, inset: number): number =>
  (windowWidth - 2 * inset - (COLUMNS - 1) * PHOTO_GAP) / COLUMNS;

/** A sheet with few photos is as high as its content. Others fill the screen. */
export function getServiceSheetHeight({
  full,
  photosCount,
  photoWidth,
  header,
  bottomInset,
  space,
}: Measures): number {
  const rows = Math.ceil(photosCount / COLUMNS);
  const photos = rows > 0 ? rows * photoWidth + (rows - 1) * PHOTO_GAP : 0;
  const height = photos + header + bottomInset + space + BOTTOM_SHEET_HANDLE_HEIGHT;
  return height > full / 2 ? full : height;
}

/** The gap to the next cell in the row, and to the next row. The last three cells may be spread over two rows. */
export const getCellGaps = (index: number, photosCount: number) => ({
  marginRight: (index + 1) % COLUMNS === 0 ? 0 : PHOTO_GAP,
  marginBottom: index < photosCount - COLUMNS ? PHOTO_GAP : 0,
});
