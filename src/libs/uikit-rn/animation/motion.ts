import { Easing, ReduceMotion } from 'react-native-reanimated';

/** The animation of views that enter and leave the screen. On phones set to reduce motion, use `fade` instead. */
export const arrive = { duration: 300, easing: Easing.bezier(0.2, 0, 0, 1) };
export const leave = { duration: 200, easing: Easing.bezier(0.4, 0, 1, 1) };
export const fade = { duration: 200, reduceMotion: ReduceMotion.Never };
/** How a control reacts to a press. */
export const press = { duration: 100, easing: Easing.out(Easing.ease) };
/** Moves a picture back within its bounds after it was dragged or zoomed. */
export const settlePicture = { duration: 250, easing: Easing.out(Easing.cubic) };
/** Moves a view to its resting place after it was dragged. */
export const settle = { damping: 32, stiffness: 320, mass: 1, overshootClamping: true };
