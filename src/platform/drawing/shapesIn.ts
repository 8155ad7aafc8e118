import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';

export type Shape = ReactElement<{ ref?: unknown; children?: ReactNode }>;

/** Without what a condition has left out. */
export const shapesIn = (children: ReactNode): Shape[] =>
  Children.toArray(children).filter((child): child is Shape => isValidElement(child));
