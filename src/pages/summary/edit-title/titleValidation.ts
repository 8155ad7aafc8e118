/** From this length, the number of characters is shown. */
const COUNTED_FROM = 100;
/** A title must be shorter than this. */
const LIMIT = 120;

export const TITLE_REACHED_LIMIT_TEXT = 'Попробуйте сократить название.\nДетали можно будет описать дальше';

export type TitleValidationInfo = {
  showInfo: boolean;
  infoText: string;
  infoColor: 'error500' | 'g400';
  charsLimitReached: boolean;
};

export function getTitleValidationInfo({ length }: string): TitleValidationInfo {
  const charsLimitReached = length >= LIMIT;
  const count = `${length}/${LIMIT}`;
  return {
    showInfo: length >= COUNTED_FROM,
    infoText: charsLimitReached ? `${count}. ${TITLE_REACHED_LIMIT_TEXT}` : count,
    infoColor: charsLimitReached ? 'error500' : 'g400',
    charsLimitReached,
  };
}
