const buildingWords =
  /^(дом|корп|корпус|стр|строение|литера?|влад|владение|кв|квартира|офис|подъезд|под|этаж|эт)$/i;

/** Whether this is a place within a street: "7", "12к1", "корп. 2", "кв. 15", but not "1905 года улица". */
const isInStreet = (part: string) =>
  /\d/.test(part) &&
  (part.match(/[А-яЁё]+/g) ?? []).every((word) => word.length < 3 || buildingWords.test(word));

/** Splits "Москва, Лесная улица, 7" into ["Москва", "Лесная улица, 7"]. A region on its own comes second. */
export function sliceRegionFromFullAddress(fullAddress: string): [region: string, address: string] {
  const parts = fullAddress.split(', ');
  const street = Math.max(
    parts.findLastIndex((part) => !isInStreet(part)),
    0,
  );
  return [parts.slice(0, street).join(', '), parts.slice(street).join(', ')];
}
