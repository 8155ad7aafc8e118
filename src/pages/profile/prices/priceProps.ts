import type { ComponentProps } from 'react';
import { nonNullable } from '@core/nonNullable';
import { plural } from '@core/russian';
import type { FullProfile, ProfilePricePhoto } from '@entities/profile';
import type { Price } from '@libs/uikit-rn';

export type ProfilePriceList = NonNullable<FullProfile['priceList']>;
/** One of the specialist's services, with its price. */
export type ProfilePriceItem = NonNullable<NonNullable<ProfilePriceList['prices']>[number]>;
type ItemPrice = NonNullable<ProfilePriceItem['price']>;

export type RowPrice = Pick<ItemPrice, 'from' | 'to' | 'isRange' | 'edizm'> & { currencySymbol?: string };
export type PriceRowProps = { serviceName: string; price: RowPrice; inTreeLevel: number | null };
export type PriceValueProps = Pick<
  ComponentProps<typeof Price>,
  'value' | 'pretty' | 'currencySymbol' | 'edizm'
>;

export const pricesOf = (list: FullProfile['priceList'] | undefined): ProfilePriceItem[] =>
  (list?.prices ?? []).filter(nonNullable);

/** Null if there is no price, in which case there is no row. */
export function preparePriceRowProps({ price, inTreeLevel }: ProfilePriceItem): PriceRowProps | null {
  if (!price) return null;
  const { name, from, to, isRange, edizm, currency } = price;
  return {
    serviceName: name ?? '',
    price: { from, to, isRange, edizm, currencySymbol: currency?.symbol ?? undefined },
    inTreeLevel,
  };
}

export function getPriceValue({ from, to, isRange, edizm, currencySymbol }: RowPrice): PriceValueProps {
  const unit = edizm?.nameForms?.accusative;
  return {
    value: isRange ? [from, to] : from || to || 0,
    pretty: true,
    currencySymbol,
    edizm: unit ? `за ${unit}` : undefined,
  };
}

export function preparePriceValueProps(item: ProfilePriceItem): PriceValueProps | null {
  const row = preparePriceRowProps(item);
  return row && getPriceValue(row.price);
}

export const getPricePhotos = ({
  pricesPhotos,
  priceItem,
}: {
  pricesPhotos: FullProfile['pricesPhotos'] | undefined;
  priceItem: ProfilePriceItem;
}): ProfilePricePhoto[] => pricesPhotos?.[priceItem.price?.serviceId ?? ''] ?? [];

/** "6 услуг" */
export const servicesText = (count: number): string =>
  `${count} ${plural(count, 'услуга', 'услуги', 'услуг')}`;
