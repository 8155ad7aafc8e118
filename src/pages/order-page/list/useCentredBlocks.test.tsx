import { act, render } from '@testing-library/react';
import { useEffect } from 'react';
import type { ScrollView } from 'react-native';
import { makeMutable } from 'react-native-reanimated';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import {
  OrderFlatListContextWrapper,
  type OrderFlatListSettings,
  useOrderFlatListContext,
} from '../block/OrderFlatListContext';
import { useCentredBlocks } from './useCentredBlocks';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

type Folded = { isChosen?: boolean; replies?: boolean; prigs?: boolean };

/** 500 points of the list are visible, and it is moved down by 200. Its lower blocks start at 300 and 900. */
const settings = ({ isChosen = false, replies = false, prigs = false }: Folded) =>
  ({
    selectedSpecialist: { visible: isChosen },
    replies: { minimized: replies },
    prigsAndListing: { minimized: prigs },
    scrollOffset: makeMutable(0),
    initialHeightSkip: makeMutable(200),
    heightWithoutHeader: makeMutable(500),
  }) as unknown as OrderFlatListSettings;

it.each([
  ['a specialist who was chosen', {}, { isChosen: true }, -150],
  ['the place of one who was dropped', { isChosen: true }, {}, -150],
  ['unfolded replies', { replies: true }, {}, 150],
  ['unfolded suitable specialists', { prigs: true }, {}, 750],
  [
    'nothing that was there from the start',
    { isChosen: true, replies: true },
    { isChosen: true, replies: true },
    undefined,
  ],
  ['nothing that was folded', {}, { replies: true, prigs: true }, undefined],
])('centres %s', (_what, before: Folded, after: Folded, y) => {
  const scrollTo = vi.fn();
  function List() {
    const { repliesYPosition, prigsYPosition } = useOrderFlatListContext((list) => list.render);
    useEffect(() => {
      repliesYPosition.set(300);
      prigsYPosition.set(900);
    });
    useCentredBlocks({ current: { scrollTo } as unknown as ScrollView });
    return null;
  }
  const draw = (folded: Folded) => (
    <OrderFlatListContextWrapper {...settings(folded)}>
      <List />
    </OrderFlatListContextWrapper>
  );
  const { rerender } = render(draw(before));
  rerender(draw(after));
  act(() => void vi.runAllTimers());
  expect(scrollTo.mock.calls).toEqual(y === undefined ? [] : [[{ y, animated: true }]]);
});
