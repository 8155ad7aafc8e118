import { Platform } from 'react-native';

/** Characters of the bold font, keyed by their width in hundredths of the font size. */
const widths: Record<number, string> = {
  15: "'",
  25: ' \u00A0!,;ijl',
  30: '".:I',
  35: '()/frt',
  40: '-г',
  45: '*',
  50: '?csvxyz«»зстухэ',
  55: '0123456789+EFJLabdeghknopquГЕЁабвеёийклнопрчья',
  60: '#STYZЗТЬЯц',
  65: '&ABCDKPRUVX–АБВКРСУХЭдъ',
  70: 'GHNOQ₽ИЙЛНОПЧ',
  75: '%w—…ДЦЪмф',
  80: 'Фю',
  85: 'mЫжшы',
  90: '@MWМщ',
  95: 'ШЮ',
  100: '№ЖЩ',
};
const byCharacter = new Map(
  Object.entries(widths).flatMap(([width, characters]) =>
    Array.from(characters, (character) => [character, Number(width) / 100] as const),
  ),
);
/** Mostly emoji. */
const otherWidth = 1.2;

/** The table is for Roboto. In San Francisco, all letters are wider by the same factor. */
const faceWidth = Platform.OS === 'android' ? 1.01 : 1.075;

/** The estimated width of a bold text at font size 1, accurate to within two per cent. */
export function estimateWidth(text: string): number {
  let width = 0;
  for (const character of text) width += byCharacter.get(character) ?? otherWidth;
  return width * faceWidth;
}
