import { onTheWay, type TransitionStyle } from '@libs/navigation';

/**
 * On an order's screen, the pattern is as wide as the screen and starts this far above it, so that its leaves are
 * next to the title.
 */
export const PATTERN_LIFT = 60;

type Place = { width: number; height: number };

/** Patterns are square. A card shows the middle of one. */
const topOnCard = ({ width, height }: Place): number => {
  'worklet';
  return (height - width) / 2;
};

/** Keeps the pattern visible, and as wide as its background. */
const patternFlight =
  (leavesCard: boolean): TransitionStyle =>
  ({ position, startPositionSize: start, endPositionSize: end }) => {
    'worklet';
    const [from, to] = leavesCard ? [topOnCard(start), -PATTERN_LIFT] : [-PATTERN_LIFT, topOnCard(end)];
    return { top: onTheWay(position, from, to), height: onTheWay(position, start.width, end.width) };
  };

export const patternLeavesCard = patternFlight(true);
export const patternLeavesScreen = patternFlight(false);
