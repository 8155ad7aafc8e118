/** The space between the open card and the edge of the screen. */
export const HORIZONTAL_OFFSET = 8;
/** How far the closed card extends beyond that edge, as a fraction of its width. */
export const OPENING_OFFSET_COEFFICIENT = 0.25;
const CLOSED_SCALE = 0.3;

type Toggle = { bottom: number; cardHeight: number; screenBottom: number };

/** The top of the open card: directly below its button, or as far above as necessary to fit on the screen. */
export const getCardTop = ({ bottom, cardHeight, screenBottom }: Toggle) =>
  Math.max(0, Math.min(bottom, screenBottom - HORIZONTAL_OFFSET - cardHeight));

type Card = { progress: number; size: { width: number; height: number }; positionY: number };

/**
 * The position of the menu's card, from 0 (closed) to 1 (open). `side` is its distance from the edge of the screen.
 */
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
