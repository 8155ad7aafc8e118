import { act } from '@testing-library/react';
import { onTestFinished } from 'vitest';

let isToldOnce = false;

/**
 * A simulated ResizeObserver, which reports nothing unless a test asks for it. All test files share one, because
 * react-native-web keeps the first observer that it creates.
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

/** During this test, every view receives its size once, as if it appeared on a phone. */
export function tellSizesOnce() {
  isToldOnce = true;
  onTestFinished(() => void (isToldOnce = false));
}
