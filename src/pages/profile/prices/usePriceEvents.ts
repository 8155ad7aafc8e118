import { useRef } from 'react';
import { registerEvent } from '@core/analytics';
import { usePersistCallback } from '@core/hooks';
import { useProfileContext } from '../ProfileContext';
import type { ChosenPrices } from './choosePrices';

/** Reports which prices the customer has seen. */
export function usePriceEvents({ layout, prices }: ChosenPrices) {
  const { analyticsFetchers } = useProfileContext();
  const servicesIds = useRef<string[]>([]);
  const seenSlides = useRef(new Set<number>());
  const track = (fields: object) =>
    registerEvent('prep_prices_shown', { ...fields, pservice_ids: servicesIds.current }, analyticsFetchers);

  const trackSlide = (index: number) =>
    track({
      prep_prices_block_type: 'carousel',
      item_number: index + 1,
      prep_prices_pservices_count: servicesIds.current.length,
      pservice_id: prices[index] && slideKey(prices[index], index),
    });
  const trackShown = (): void => {
    if (servicesIds.current.length === 0)
      servicesIds.current = prices.map(({ price }) => price?.serviceId ?? '');
    if (layout === 'carousel') trackSlide(0);
    else track({ prep_prices_block_type: 'list' });
  };
  // The carousel only uses the function from its first render.
  const trackNewSlide = usePersistCallback((index: number) => {
    if (seenSlides.current.has(index)) return;
    seenSlides.current.add(index);
    trackSlide(index);
  });
  return { trackShown, trackNewSlide };
}

export const slideKey = ({ price }: ChosenPrices['prices'][number], index: number): string =>
  price?.serviceId || `${index}`;
