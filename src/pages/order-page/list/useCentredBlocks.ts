import { type RefObject, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { usePersistCallback } from '@core/hooks';
import { useOrderFlatListContext } from '../block/OrderFlatListContext';

type List = RefObject<ScrollView | null>;

/** Scrolls to a position in the content, and centres it in the visible part of the list. */
function useScrollToElementInCenter(list: List): (position: number) => void {
  const skipped = useOrderFlatListContext(({ render }) => render.initialHeightSkip);
  const visibleHeight = useOrderFlatListContext(({ render }) => render.heightWithoutHeader);
  return usePersistCallback((position) =>
    list.current?.scrollTo({ y: position + skipped.get() / 2 - visibleHeight.get() / 2, animated: true }),
  );
}

/** Calls `onChange` for every value except the first. */
function useOnChange(value: boolean, onChange: (value: boolean) => void): void {
  const last = useRef(value);
  const tell = usePersistCallback(onChange);
  useEffect(() => {
    if (last.current === value) return;
    last.current = value;
    tell(value);
  }, [value, tell]);
}

/** Scrolls to a block that was just expanded, or a specialist who was just chosen. */
export function useCentredBlocks(list: List): void {
  const centre = useScrollToElementInCenter(list);
  const isSpecialistChosen = useOrderFlatListContext(({ selectedSpecialist }) => selectedSpecialist.visible);
  const areRepliesFolded = useOrderFlatListContext(({ replies }) => replies.minimized);
  const arePrigsFolded = useOrderFlatListContext(({ prigsAndListing }) => prigsAndListing.minimized);
  const repliesTop = useOrderFlatListContext(({ render }) => render.repliesYPosition);
  const prigsTop = useOrderFlatListContext(({ render }) => render.prigsYPosition);
  // Wait until the layout of the appearing or disappearing block is updated.
  useOnChange(isSpecialistChosen, () => setTimeout(() => centre(0), 0));
  useOnChange(areRepliesFolded, (isFolded) => !isFolded && centre(repliesTop.get()));
  useOnChange(arePrigsFolded, (isFolded) => !isFolded && centre(prigsTop.get()));
}
