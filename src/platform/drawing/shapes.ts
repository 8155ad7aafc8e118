import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';
import type { SvgProps } from 'react-native-svg';

type Drawing = ReactElement<SvgProps>;

export type Shape = ReactElement<{ ref?: unknown; children?: ReactNode }>;

/** Drops the empty values that conditions leave behind. */
export const shapesIn = (children: ReactNode): Shape[] =>
  Children.toArray(children).filter((child): child is Shape => isValidElement(child));

/** Creates a `drawOnce` that caches each drawing after `simplify` has processed it. */
export const makeDrawOnce =
  (simplify: (drawing: Drawing) => Drawing) =>
  <Given extends (number | string)[]>(draw: (...given: Given) => Drawing) => {
    const drawn: Record<string, Drawing> = {};
    return (...given: Given) => (drawn[given.join()] ??= simplify(draw(...given)));
  };
