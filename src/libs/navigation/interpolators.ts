// Card animations. A card's combined progress is 0 before it appears, 1 when it is on top, and 2 once another card
// covers it.
import {
  CardStyleInterpolators,
  type StackCardInterpolatedStyle,
  type StackCardInterpolationProps,
  type StackCardStyleInterpolator,
} from '@react-navigation/stack';
import { Animated, Platform } from 'react-native';
import { isPlainRecord } from '@core/deepMerge';
import { MODAL_HEADER_HANDLER, TOKENS } from '@libs/uikit-rn/tokens';

export const SCREEN_BORDER_RADIUS = 28;
export const OVERFLOW_HIDDEN = { cardStyle: { overflow: 'hidden' } } as const;

type Progress = StackCardInterpolationProps['current']['progress'];
const clamped = (progress: Progress) =>
  progress.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolate: 'clamp' });
const combined = ({ current, next }: StackCardInterpolationProps): Progress =>
  next ? Animated.add(clamped(current.progress), clamped(next.progress)) : clamped(current.progress);
const over = (progress: Progress, inputRange: number[], outputRange: number[]) =>
  progress.interpolate({ inputRange, outputRange });

/** Root screens slide in from below, and stay still while another screen covers them. */
const rootInterpolator: StackCardStyleInterpolator = ({ current, inverted, layouts: { screen } }) => ({
  cardStyle: {
    transform: [
      {
        translateY: Animated.multiply(over(clamped(current.progress), [0, 1], [screen.height, 0]), inverted),
      },
    ],
  },
  overlayStyle: { opacity: over(clamped(current.progress), [0, 1], [0, 0.5]) },
});

/** Merges objects by key and lists by index. Otherwise the second value wins, unless it is undefined. */
function merge(first: unknown, second: unknown): unknown {
  if (second === undefined) return first;
  if (Array.isArray(first) && Array.isArray(second))
    return Array.from({ length: Math.max(first.length, second.length) }, (_, index) =>
      merge(first[index], second[index]),
    );
  if (!isPlainRecord(first) || !isPlainRecord(second)) return second;
  const keys = new Set([...Object.keys(first), ...Object.keys(second)]);
  return Object.fromEntries([...keys].map((key) => [key, merge(first[key], second[key])]));
}

export type Transition = 'vertical' | 'horizontal';

/** Merges the transition's styles with the screen's own. */
export function buildHybridInterpolator(
  transition: Transition,
  customInterpolator?: StackCardStyleInterpolator,
): StackCardStyleInterpolator {
  const base = transition === 'vertical' ? rootInterpolator : CardStyleInterpolators.forHorizontalIOS;
  return (props) =>
    [OVERFLOW_HIDDEN, customInterpolator?.(props)].reduce<unknown>(
      merge,
      base(props),
    ) as StackCardInterpolatedStyle;
}

/** Neither moves nor dims. */
export const stillInterpolator: StackCardStyleInterpolator = () => ({ overlayStyle: { opacity: 0 } });

/** Fades the whole card, revealing the one below. */
export const dissolveInterpolation: StackCardStyleInterpolator = ({ current }) => ({
  cardStyle: { opacity: clamped(current.progress) },
});

/** The first screen fades out completely before the other fades in: overlapping texts would look like a bug. */
export const fadeInterpolation: StackCardStyleInterpolator = ({ current }) => ({
  cardStyle: { opacity: over(clamped(current.progress), [0, 0.5, 1], [0, 0, 1]) },
  overlayStyle: {
    backgroundColor: TOKENS.colors.g100,
    opacity: over(clamped(current.progress), [0, 0.5, 1], [0, 1, 1]),
  },
});

/**
 * For phones set to reduce motion: the card fades in without moving, but still leaves the same part of the screen
 * below visible.
 */
export const withoutMovement =
  (interpolator?: StackCardStyleInterpolator): StackCardStyleInterpolator =>
  (props) => {
    const styles = interpolator?.(props);
    const still = { transform: [], opacity: clamped(props.current.progress) };
    return { ...styles, cardStyle: [styles?.cardStyle, still] as StackCardInterpolatedStyle['cardStyle'] };
  };

/** The card stays opaque until the one covering it is almost in place. */
export const emptyInterpolator: StackCardStyleInterpolator = (props) =>
  Platform.OS === 'ios'
    ? {}
    : { cardStyle: { opacity: over(combined(props), [0, 0.125, 1, 1.875, 2], [1, 1, 1, 1, 0]) } };

export const innerModalInterpolator: StackCardStyleInterpolator = (props) => {
  const { index, inverted, insets, layouts } = props;
  const { width, height } = layouts.screen;
  const progress = combined(props);
  const radius = Animated.multiply(over(progress, [0, 1, 2], [0, 0, SCREEN_BORDER_RADIUS]), inverted);
  const offset = over(progress, [0, 1, 2], [height, 0, index === 0 ? -36 : -24]);
  return {
    cardStyle: {
      overflow: 'hidden',
      marginTop: insets.top,
      borderTopLeftRadius: radius,
      borderTopRightRadius: radius,
      transform: [
        { translateY: Animated.multiply(offset, inverted) },
        { scale: over(progress, [0, 1, 2], [1, 1, 1 - 24 / width]) },
      ],
    },
    overlayStyle: { opacity: over(progress, [0, 1, 2], [0, 0.4, 1]) },
  };
};

export type ScaleOptions = {
  /** The screen below is also a sub-screen, so its edge stays visible above this one. */
  isPreviousStackable?: boolean;
  screenTopOffset?: number;
};

/** Stacks sub-screens like sheets of paper: a covered one shrinks slightly, and its edge stays visible. */
export function scaleScreenByScreenInterpolation({
  isPreviousStackable = false,
  screenTopOffset = MODAL_HEADER_HANDLER.TOP_ALIGN,
}: ScaleOptions): StackCardStyleInterpolator {
  return (props) => {
    const { inverted, layouts } = props;
    const { width, height } = layouts.screen;
    const progress = combined(props);
    const scale = 1 - 32 / width;
    // Scaling is centred, so the card has to be moved up to keep its upper edge in place.
    const lift = (height * (1 - scale)) / 2;
    const covered = isPreviousStackable ? -lift - screenTopOffset : 0;
    return {
      cardStyle: {
        transform: [
          { translateY: Animated.multiply(over(progress, [0, 1, 2], [height, 0, covered]), inverted) },
          { scale: over(progress, [0, 1, 2], [1, 1, isPreviousStackable ? scale : 1]) },
        ],
      },
      overlayStyle: { opacity: over(progress, [0, 1, 2], [0, 0.5, 0.5]) },
    };
  };
}
