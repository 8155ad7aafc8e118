import { Easing } from 'react-native-reanimated';

/** The initial look of an object. Omitted values are already the final ones. */
type Start = { opacity?: number; scale?: number; down?: number; turn?: number };

export type Entrance = {
  /** When it appears, in seconds. */
  at: number;
  /** The duration of the animation, in seconds. */
  takes: number;
  from: Start;
};

const grow = { takes: 0.6, from: { scale: 0 } };
const appear = { takes: 0.3, from: { opacity: 0, scale: 0.8 } };
const fall = { takes: 0.3, from: { opacity: 0, down: -24 } };
const rise = { takes: 0.5, from: { opacity: 0, down: 60 } };

export const grows = (at: number): Entrance => ({ at, ...grow });
export const appears = (at: number): Entrance => ({ at, ...appear });
export const falls = (at: number): Entrance => ({ at, ...fall });
export const rises = (at: number): Entrance => ({ at, ...rise });

const fadeTime = 0.2;
const arriving = Easing.bezierFn(0.2, 0, 0, 1);

/** The look of an object during its entrance. With reduced motion, it fades in without moving. */
export function lookAt(time: number, { at, takes, from }: Entrance, reducesMotion: boolean) {
  'worklet';
  const { opacity = 1, scale = 1, down = 0, turn = 0 } = from;
  const done = (duration: number) => Math.min(Math.max((time - at) / duration, 0), 1);
  if (reducesMotion) {
    const isHidden = opacity === 0 || scale === 0;
    return { opacity: isHidden ? done(fadeTime) : 1, scale: 1, down: 0, turn: 0 };
  }
  const way = arriving(done(takes));
  return {
    opacity: opacity + (1 - opacity) * way,
    scale: scale + (1 - scale) * way,
    down: down * (1 - way),
    turn: turn * (1 - way),
  };
}
