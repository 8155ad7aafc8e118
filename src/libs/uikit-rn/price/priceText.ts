import { NBSP, prettyNumber } from '@core/russian';
import type { HeadingSize } from '../tokens';

type Bound = number | null | undefined;
/** An amount, or the limits of a range. */
export type PriceValue = number | readonly [from: Bound, to: Bound];

type PriceText = {
  text: string;
  /** Undefined if the price is negotiable: the caller then chooses the size. */
  headingSize?: HeadingSize;
};

/** The text for a price, or null if there is none. */
export function getPriceText(
  value: PriceValue,
  { decimals, pretty, currencySymbol }: { decimals: number; pretty: boolean; currencySymbol?: string },
): PriceText | null {
  const isRange = typeof value === 'object';
  const [from, to] = isRange ? value : [value];
  if ([from, to].every((bound) => bound == null || Number.isNaN(bound))) return null;

  const format = (amount: number) => {
    const text = Number.isInteger(amount) ? String(amount) : amount.toFixed(decimals);
    return pretty ? prettyNumber(text) : text;
  };
  const currency = currencySymbol ? NBSP + currencySymbol : '';
  if (from && to && from !== to)
    return { text: `${format(from)}${NBSP}–${NBSP}${format(to)}${currency}`, headingSize: 'm' };
  if (isRange && from && !to) return { text: `от ${format(from)}${currency}`, headingSize: 'xl' };
  if (isRange && to && !from) return { text: `до ${format(to)}${currency}`, headingSize: 'xl' };
  if (from) return { text: format(from) + currency, headingSize: 'xl' };
  return { text: 'по договоренности' };
}
