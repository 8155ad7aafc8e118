import { NBSP, plural } from '@core/russian';
import type { ListingProfileGeoGroup, ListingProfileGeoItem } from '../geoGroups';
import type { ListingPriceList } from '../listingProfiles';

export type ListingPrice = NonNullable<NonNullable<NonNullable<ListingPriceList['prices']>[number]>['price']>;

/** What a service costs: "1500-2500 ₽ / час". */
export function priceText({ from, to, currency, edizm }: ListingPrice): string {
  if (!from && !to) return 'по договорённости';
  const amount = from ? [from, to].filter(Boolean).join('-') : `до ${to}`;
  const price = currency?.symbol ? `${amount} ${currency.symbol}` : amount;
  return edizm?.name ? `${price} / ${edizm.name}` : price;
}

/** A part of the line of places that stays whole where the line wraps. */
type GeoPiece = { text: string; metroLinesColors?: ListingProfileGeoItem['metroLinesColors'] };

/** Places with longer names may wrap. Kept whole, they could leave half a line empty before them. */
const WHOLE_PLACE = 16;

const wordsOf = (text: string): string[] => text.match(/[^ ]+ ?/g) ?? [];

/** "Выезжает к клиенту: Парк культуры, Сокольники · Работает дистанционно". No line begins with a separator. */
export const geoPieces = (groups: ListingProfileGeoGroup[]): GeoPiece[] =>
  groups.flatMap(({ title, geoType, geoItems }, index) => {
    const places = geoType === 'REMOTE' ? [] : geoItems;
    const end = index < groups.length - 1 ? `${NBSP}· ` : '';
    return [
      ...wordsOf(title + (places.length > 0 ? ': ' : end)).map((text) => ({ text })),
      ...places.flatMap(({ geoItemText, metroLinesColors }, place) => {
        const text = geoItemText + (place < places.length - 1 ? ', ' : end);
        const [first = '', ...others] = geoItemText.length > WHOLE_PLACE ? wordsOf(text) : [text];
        return [{ text: first, metroLinesColors }, ...others.map((word) => ({ text: word }))];
      }),
    ];
  });

/** "128 отзывов" */
export const reviewsText = (count: number | null | undefined): string =>
  count ? `${count} ${plural(count, 'отзыв', 'отзыва', 'отзывов')}` : 'Нет отзывов';
