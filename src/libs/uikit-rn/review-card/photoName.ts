/** A photo's description for screen readers. The last one also represents the photos that aren't shown. */
export function photoName(index: number, shown: number, more: number): string {
  const name = `Фото ${index + 1} из ${shown + more}`;
  return more > 0 && index === shown - 1 ? `${name}, ещё ${more}` : name;
}
