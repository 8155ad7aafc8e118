import { NBSP, plural } from '@core/russian';
import type { ListingProfileGeoGroup, ListingProfileGeoItem } from '../geoGroups';
import type { ListingPriceList } from '../listingProfiles';

export type ListingPrice = NonNullable<NonNullable<NonNullable<ListingPriceList['prices']>[number]>['price']>;

/** A service's price: "1500-2500 ₽ / час". */
export function priceText({ from, to, currency, edizm }: ListingPrice): string {
  if (!from && !to) return 'по договорённости';
  const amount = from ? [from, to].filter(Boolean).join('-') : `до ${to}`;
  const price = currency?.symbol ? `${amount} ${currency.symbol}` : amount;
  return edizm?.name ? `${price} / ${edizm.name}` : price;
}

/** Part of the line of places. A part with circles ends with the word that must stay next to them. */
type GeoPiece = { text: string; metroLinesColors?: ListingProfileGeoItem['metroLinesColors'] };

/** Places with longer names may wrap. Keeping them together could leave half a line empty. */
const WHOLE_PLACE = 16;

const keptWhole = (place: string) => (place.length > WHOLE_PLACE ? place : place.replaceAll(' ', NBSP));

/** "Выезжает к клиенту: Парк культуры, Сокольники · Работает дистанционно". No line begins with a separator. */
export const geoPieces = (groups: ListingProfileGeoGroup[]): GeoPiece[] =>
  groups.flatMap(({ title, geoType, geoItems }, index) => {
    const places = geoType === 'REMOTE' ? [] : geoItems;
    const end = index < groups.length - 1 ? `${NBSP}· ` : '';
    return [
      { text: title + (places.length > 0 ? ': ' : end) },
      ...places.flatMap(({ geoItemText, metroLinesColors }, place) => {
        const text = keptWhole(geoItemText) + (place < places.length - 1 ? ', ' : end);
        const wordEnd = text.search(/ |$/);
        return [{ text: text.slice(0, wordEnd), metroLinesColors }, { text: text.slice(wordEnd) }];
      }),
    ];
  });

/** "128 отзывов" */
export const reviewsText = (count: number | null | undefined): string =>
  count ? `${count} ${plural(count, 'отзыв', 'отзыва', 'отзывов')}` : 'Нет отзывов';
