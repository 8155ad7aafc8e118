import { Easing, ReduceMotion } from 'react-native-reanimated';

/** How things come, and how they go. Where the system asks for less motion, use `fade` instead of moving them. */
export const arrive = { duration: 300, easing: Easing.bezier(0.2, 0, 0, 1) };
export const leave = { duration: 200, easing: Easing.bezier(0.4, 0, 1, 1) };
export const fade = { duration: 200, reduceMotion: ReduceMotion.Never };
/** A picture that fingers have moved or zoomed goes back into its bounds with this. */
export const settlePicture = { duration: 250, easing: Easing.out(Easing.cubic) };
/** What follows a finger comes to rest with this. */
export const settle = { damping: 32, stiffness: 320, mass: 1, overshootClamping: true };
