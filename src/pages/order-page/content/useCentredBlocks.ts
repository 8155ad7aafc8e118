import { type RefObject, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { usePersistCallback } from '@core/hooks';
import { useOrderFlatListContext } from './OrderFlatListContext';

type List = RefObject<ScrollView | null>;

/** Scrolls a place of the content into the middle of what is seen of the list. */
function useScrollToElementInCenter(list: List): (position: number) => void {
  const skipped = useOrderFlatListContext(({ render }) => render.initialHeightSkip);
  const visibleHeight = useOrderFlatListContext(({ render }) => render.heightWithoutHeader);
  return usePersistCallback((position) =>
    list.current?.scrollTo({ y: position + skipped.get() / 2 - visibleHeight.get() / 2, animated: true }),
  );
}

/** Calls `onChange` for each value but the first one. */
function useOnChange(value: boolean, onChange: (value: boolean) => void): void {
  const last = useRef(value);
  const tell = usePersistCallback(onChange);
  useEffect(() => {
    if (last.current === value) return;
    last.current = value;
    tell(value);
  }, [value, tell]);
}

/** Shows the customer the block that has just been unfolded, and the specialist who has just been chosen. */
export function useCentredBlocks(list: List): void {
  const centre = useScrollToElementInCenter(list);
  const isSpecialistChosen = useOrderFlatListContext(({ selectedSpecialist }) => selectedSpecialist.visible);
  const areRepliesFolded = useOrderFlatListContext(({ replies }) => replies.minimized);
  const arePrigsFolded = useOrderFlatListContext(({ prigsAndListing }) => prigsAndListing.minimized);
  const repliesTop = useOrderFlatListContext(({ render }) => render.repliesYPosition);
  const prigsTop = useOrderFlatListContext(({ render }) => render.prigsYPosition);
  // The block that comes or goes has to be laid out first.
  useOnChange(isSpecialistChosen, () => setTimeout(() => centre(0), 0));
  useOnChange(areRepliesFolded, (isFolded) => !isFolded && centre(repliesTop.get()));
  useOnChange(arePrigsFolded, (isFolded) => !isFolded && centre(prigsTop.get()));
}
