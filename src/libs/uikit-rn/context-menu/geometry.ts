/** The space between the open card and the edge of the screen. */
export const HORIZONTAL_OFFSET = 8;
/** How far the closed card reaches beyond that edge, as a part of its width. */
export const OPENING_OFFSET_COEFFICIENT = 0.25;
const CLOSED_SCALE = 0.3;

type Toggle = { bottom: number; cardHeight: number; screenBottom: number };

/** The open card's upper edge: right below its toggle, or as far above as it takes to show all of the card. */
export const getCardTop = ({ bottom, cardHeight, screenBottom }: Toggle) =>
  Math.max(0, Math.min(bottom, screenBottom - HORIZONTAL_OFFSET - cardHeight));

type Card = { progress: number; size: { width: number; height: number }; positionY: number };

/** Where the card of the menu is, from 0 (closed) to 1 (open). `side` is its distance from the edge of the screen. */
export function getCardPlace({ progress, size, positionY }: Card) {
  'worklet';
  const between = (closed: number, open: number) => closed + (open - closed) * progress;
  return {
    side: between(-size.width * OPENING_OFFSET_COEFFICIENT, HORIZONTAL_OFFSET),
    top: between(positionY - size.height / 4, positionY),
    scale: between(CLOSED_SCALE, 1),
    opacity: progress,
  };
}
