import type { RefObject } from 'react';
import type { View } from 'react-native';

type Moves = {
  /** Around a point of the stage. */
  zoomBy: (factor: number, x: number, y: number) => void;
  turnBy: (pages: number) => void;
};
export type UseMouse = (stage: RefObject<View | null>, moves: Moves) => void;

/** Phones have no mouse. */
export const useMouse: UseMouse = () => {};
