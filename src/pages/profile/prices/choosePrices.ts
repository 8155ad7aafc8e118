import type { FullProfile } from '@entities/profile';
import { pricesOf, type ProfilePriceItem } from './priceProps';

/** Of the services that the customer hasn't asked for. */
const LIST_LENGTH = 6;

export type ChosenPrices = {
  /** Several prices that the customer has asked for, one of them, or others. */
  layout: 'carousel' | 'card' | 'list';
  prices: ProfilePriceItem[];
  moreCount: number;
};

type Prices = Pick<FullProfile, 'priceList' | 'pricesTreePreview'>;

/** Which prices stand on the profile, and how. Null if the specialist names none. */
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
