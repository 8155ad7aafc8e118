// For component tests: the waits of a customer who looks before the next tap.
import { act } from '@testing-library/react';
import { wait } from '@core/waiting';

/** A screen that has just opened doesn't lead to another one yet. */
export const untilScreenSettles = () => act(() => wait(800));

/** Buttons ignore the second tap of a double tap. */
export const untilNextTap = () => act(() => wait(350));
