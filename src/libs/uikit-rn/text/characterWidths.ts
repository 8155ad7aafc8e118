import { Platform } from 'react-native';

/** Characters of the bold face by their width, in hundredths of the font size. */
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
/** Emoji, above all. */
const otherWidth = 1.2;

/** The table is Roboto's. San Francisco runs wider, by the same measure in all letters. */
const faceWidth = Platform.OS === 'android' ? 1.01 : 1.075;

/** How wide a bold text is at font size 1: within two per cent of what is drawn. */
export function estimateWidth(text: string): number {
  let width = 0;
  for (const character of text) width += byCharacter.get(character) ?? otherWidth;
  return width * faceWidth;
}
