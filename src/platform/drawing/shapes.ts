import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';
import type { SvgProps } from 'react-native-svg';

type Drawing = ReactElement<SvgProps>;

export type Shape = ReactElement<{ ref?: unknown; children?: ReactNode }>;

/** Without what a condition has left out. */
export const shapesIn = (children: ReactNode): Shape[] =>
  Children.toArray(children).filter((child): child is Shape => isValidElement(child));

/** Makes `drawOnce`, which keeps each drawing as `simplify` leaves it. */
export const makeDrawOnce =
  (simplify: (drawing: Drawing) => Drawing) =>
  <Given extends (number | string)[]>(draw: (...given: Given) => Drawing) => {
    const drawn: Record<string, Drawing> = {};
    return (...given: Given) => (drawn[given.join()] ??= simplify(draw(...given)));
  };
