import type { ClientOrder } from '@entities/client';

export type OrdersRow = { type: 'sectionHeader'; year: number } | { type: 'order'; data: ClientOrder };

/** Newest years first. Orders without a date come last and have no heading. */
export function groupByYear(orders: readonly ClientOrder[]): OrdersRow[] {
  const years = new Map<number, ClientOrder[]>();
  for (const order of orders) {
    const year = new Date(order.date).getFullYear() || 0;
    years.set(year, [...(years.get(year) ?? []), order]);
  }
  return [...years]
    .toSorted(([one], [other]) => other - one)
    .flatMap(([year, group]): OrdersRow[] => [
      { type: 'sectionHeader', year },
      ...group.map((data): OrdersRow => ({ type: 'order', data })),
    ]);
}
