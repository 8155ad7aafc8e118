import { HEADER_MASK_HEIGHT } from '@widgets/order-card';

const MAIN_TITLE_MIN_HEIGHT = 40;
const REPLY_CARD_COUNT = 3;
const REPLY_CARD_HEIGHT = 72;

type ScreenHeights = {
  /** The height of the area below the status bar, and of the part not covered by the header. */
  container: number;
  containerWithoutHeader: number;
  mainTitle: number;
  prigsTitle: number;
};

type RepliesPlace = 'fullScreen' | 'fullScreenExceptPlaceForPrigsTitle' | 'underSelectedSpecialist';

/** The minimum height of the replies. */
export function repliesMinHeight(
  place: RepliesPlace,
  { container, containerWithoutHeader, mainTitle, prigsTitle }: ScreenHeights,
): number {
  'worklet';
  if (place === 'underSelectedSpecialist') return 1;
  const all = containerWithoutHeader + HEADER_MASK_HEIGHT;
  if (place === 'fullScreen') return all;
  const headerRoom = container - all - mainTitle + MAIN_TITLE_MIN_HEIGHT;
  // Before the screen is measured, there is no space at all.
  return Math.max(0, Math.min(all - prigsTitle, headerRoom + REPLY_CARD_COUNT * REPLY_CARD_HEIGHT));
}
