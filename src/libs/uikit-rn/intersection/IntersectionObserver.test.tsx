import { render, waitFor } from '@testing-library/react';
import { makeMutable } from 'react-native-reanimated';
import { expect, it, vi } from 'vitest';
import { IntersectionObserverContext } from './context';
import { IntersectionObserver } from './IntersectionObserver';

it('reports whenever an element appears or disappears, or only its first appearance', async () => {
  vi.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(100);
  const scrollOffset = makeMutable(0);
  const list = {
    scrollOffset,
    scrollHeight: makeMutable(800),
    hitSettings: { minVisiblePercent: 50, minFillViewportPercent: 50 },
    getScrollableNode: () => document.body,
  };
  const seen: string[] = [];
  const tell = (what: string) => () => seen.push(what);
  render(
    <IntersectionObserverContext value={list}>
      <IntersectionObserver onVisible={tell('in')} onHidden={tell('out')} />
      <IntersectionObserver onVisible={tell('once')} triggerOnVisibleOnce />
    </IntersectionObserverContext>,
  );
  await waitFor(() => expect(seen).toEqual(['in', 'once']));
  scrollOffset.set(500);
  await waitFor(() => expect(seen).toEqual(['in', 'once', 'out']));
  scrollOffset.set(0);
  await waitFor(() => expect(seen).toEqual(['in', 'once', 'out', 'in']));
});
