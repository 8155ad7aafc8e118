const twoDigits = (value: number) => `${value}`.padStart(2, '0');

/** The label of a boost that is not possible now, but in so many seconds. */
export function getDisabledBoostText(seconds: number): string {
  if (seconds <= 0) return 'Выделить\nзаказ';
  const minutes = Math.ceil(seconds / 60);
  return `Выделить заказ\nчерез ${Math.floor(minutes / 60)}:${twoDigits(minutes % 60)}`;
}
