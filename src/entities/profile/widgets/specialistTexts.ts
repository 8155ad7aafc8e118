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

const joined = (texts: string[], separator: string, end: string): string[] =>
  texts.map((text, index) => text + (index < texts.length - 1 ? separator : end));

/** "Выезжает к клиенту: Парк культуры, Сокольники · Работает дистанционно". No line begins with a separator. */
export const geoPieces = (groups: ListingProfileGeoGroup[]): GeoPiece[] =>
  groups.flatMap(({ title, geoType, geoItems }, index) => {
    const places = geoType === 'REMOTE' ? [] : geoItems;
    const end = index < groups.length - 1 ? `${NBSP}· ` : '';
    const words = joined(title.split(' '), ' ', places.length > 0 ? ': ' : end);
    const names = joined(
      places.map(({ geoItemText }) => geoItemText),
      ', ',
      end,
    );
    return [
      ...words.map((text) => ({ text })),
      ...names.map((text, place) => ({ text, metroLinesColors: places[place]?.metroLinesColors })),
    ];
  });
/** "128 отзывов" */
export const reviewsText = (count: number | null | undefined): string =>
  count ? `${count} ${plural(count, 'отзыв', 'отзыва', 'отзывов')}` : 'Нет отзывов';
