import type { FullProfile } from '@entities/profile';
import { pricesOf, type ProfilePriceItem } from './priceProps';

/** The maximum number of prices in the "list" layout. */
const LIST_LENGTH = 6;

export type ChosenPrices = {
  /** "carousel" for several prices the customer asked for, "card" for a single one, "list" for others. */
  layout: 'carousel' | 'card' | 'list';
  prices: ProfilePriceItem[];
  moreCount: number;
};

type Prices = Pick<FullProfile, 'priceList' | 'pricesTreePreview'>;

/** Which prices the profile shows, and in which layout. Null if the specialist states none. */
export function choosePrices(
  { priceList, pricesTreePreview }: Prices,
  servicesIds: readonly string[] = [],
): ChosenPrices | null {
  const all = pricesOf(priceList);
  if (all.length === 0) return null;
  const countMore = (shown: ProfilePriceItem[]) => Math.max(0, (priceList?.totalCount ?? 0) - shown.length);

  const asked = [...new Set(servicesIds)].flatMap(
    (id) => all.find((item) => item.price?.serviceId === id) ?? [],
  );
  if (asked.length > 0)
    return {
      layout: asked.length > 1 ? 'carousel' : 'card',
      prices: asked,
      moreCount: countMore(asked),
    };
  const preview = pricesOf(pricesTreePreview);
  const others = (preview.length > 0 ? preview : all).slice(0, LIST_LENGTH);
  return { layout: 'list', prices: others, moreCount: countMore(others) };
}
