/** Non-breaking space. */
export const NBSP = '\u00A0';

/** Chooses the form of a word that goes with a number: "1 отзыв, 2 отзыва, 5 отзывов". */
export function plural(count: number, one: string, few: string, many: string): string {
  if (!Number.isInteger(count)) return few; // "2,5 часа"
  const lastTwo = Math.abs(count) % 100;
  if (lastTwo >= 11 && lastTwo <= 14) return many;
  const last = lastTwo % 10;
  if (last === 1) return one;
  return last >= 2 && last <= 4 ? few : many;
}

export const capitalize = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

/** For displaying a title: keeps a short word such as "на" on the same line as the next word. */
export const bindShortWords = (title: string): string =>
  title.replace(/(\S+) /g, (pair, word: string) => (/^[«("]?[А-яЁё]{1,3}$/.test(word) ? word + NBSP : pair));

/** Formats a number, or a string that contains one, the way people write it: "12 500", "99,50". */
export function prettyNumber(value: number | string): string {
  const [whole = '', fraction] = String(value).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, NBSP);
  return fraction ? `${grouped},${fraction}` : grouped;
}
