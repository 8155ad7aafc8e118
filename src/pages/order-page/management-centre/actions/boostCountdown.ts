const twoDigits = (value: number) => `${value}`.padStart(2, '0');

/** The label of a boost that will be available again in this many seconds. */
export function getDisabledBoostText(seconds: number): string {
  if (seconds <= 0) return 'Выделить\nзаказ';
  const minutes = Math.ceil(seconds / 60);
  return `Выделить заказ\nчерез ${Math.floor(minutes / 60)}:${twoDigits(minutes % 60)}`;
}
