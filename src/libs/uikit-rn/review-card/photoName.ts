/** What a photo in a row is called. The last one stands for those that aren't shown, too. */
export function photoName(index: number, shown: number, more: number): string {
  const name = `Фото ${index + 1} из ${shown + more}`;
  return more > 0 && index === shown - 1 ? `${name}, ещё ${more}` : name;
}
