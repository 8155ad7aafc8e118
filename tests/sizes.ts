import { act } from '@testing-library/react';
import { onTestFinished } from 'vitest';

let isToldOnce = false;

/**
 * What a pretend browser says about sizes: nothing, unless a test asks. There is one for all test files, because
 * react-native-web keeps the first observer that it makes.
 */
export class Sizes {
  constructor(private readonly tell: (entries: { target: Element; contentRect: DOMRect }[]) => void) {}
  observe(target: Element) {
    if (isToldOnce)
      setTimeout(() => act(() => this.tell([{ target, contentRect: new DOMRect(0, 0, 390, 844) }])));
  }
  unobserve() {}
  disconnect() {}
}

/** In this test every view hears its size once, as it does when it appears on a phone. */
export function tellSizesOnce() {
  isToldOnce = true;
  onTestFinished(() => void (isToldOnce = false));
}
