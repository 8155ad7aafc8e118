// For component tests: when the next tap counts.
import { act } from '@testing-library/react';
import { wait } from '@core/waiting';

/** A screen that has just opened doesn't lead to another one yet. */
export const untilScreenSettles = () => act(() => wait(800));

/** Buttons ignore the second tap of a double tap. */
export const untilNextTap = () => act(() => wait(350));

/** Whether a tap reaches this element, as far as styles decide that. */
export function isTouchable(element: Element): boolean {
  let each = element;
  while (!getComputedStyle(each).pointerEvents) each = each.parentElement!; // this browser doesn't inherit the value
  return getComputedStyle(each).pointerEvents !== 'none';
}
