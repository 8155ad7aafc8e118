import { withoutExtension } from '@platform/phone-calls';
import { countPlaces, countRequiredPlaces, digitsOf, type MaskRule } from '../input/mask';
import { countryTable, subCodeTable } from './countryTable';

export type PhoneCountry = {
  /** ISO 3166-1, in lower case. */
  countryCode: string;
  placeholder: string;
  phoneCode: string;
  mask: string;
  /** If there are any, one of them must follow the calling code. */
  subCodes: string[];
};

const placeholders: Record<string, string> = {
  ru: '+7',
  kz: '+7',
  by: '+375',
  ua: '+380',
  sk: '421 199 99 999 99',
};

export const BASE_COUNTRIES: PhoneCountry[] = countryTable.map(([countryCode, phoneCode, mask]) => ({
  countryCode,
  placeholder:
    placeholders[countryCode] ?? `${phoneCode} ${mask.replace(/[+[\]]/g, '').replaceAll('0', '9')}`,
  phoneCode,
  mask,
  subCodes: subCodeTable[countryCode]?.split(' ') ?? [],
}));

export const DEFAULT_COUNTRY = BASE_COUNTRIES[0]!;

export const getCountryByCode = (code: string): PhoneCountry =>
  BASE_COUNTRIES.find(({ countryCode }) => countryCode === code) ?? DEFAULT_COUNTRY;

export function getCountryByPhone(phone: string | undefined, fallbackCode: string): PhoneCountry {
  const digits = digitsOf(phone ?? '');
  const isNumberOf = ({ phoneCode, subCodes }: PhoneCountry) =>
    digits.startsWith(phoneCode) &&
    (subCodes.length === 0 || subCodes.some((subCode) => digits.startsWith(subCode, phoneCode.length)));
  return BASE_COUNTRIES.find(isNumberOf) ?? getCountryByCode(fallbackCode);
}

/** For countries that the table lacks. With another country's mask, longer numbers would lose digits. */
const ANY_NUMBER = '+[000] [000] [000] [009999]';

function getMask(phone: string, fallbackCode: string): string {
  const { mask, phoneCode } = getCountryByPhone(phone, fallbackCode);
  const digits = digitsOf(phone);
  const isDomestic = digits === '' || digits.startsWith('89'); // no country has this code
  return isDomestic || digits.startsWith(phoneCode) ? mask : ANY_NUMBER;
}

/** Whether a number has as many digits as the mobile numbers of its country. */
export function isCompletePhone(phone: string, fallbackCode = DEFAULT_COUNTRY.countryCode): boolean {
  const mask = getMask(phone, fallbackCode);
  const { length } = digitsOf(phone);
  return length >= countRequiredPlaces(mask) && length <= countPlaces(mask);
}

/** The digits of a number. Adds the country code if it is missing. */
export function correctPhone(phone: string, phoneCode: string): string {
  const digits = digitsOf(phone);
  if (digits.startsWith(phoneCode)) return digits;
  if (digits.startsWith('8') && digits.length === 11) return `7${digits.slice(1)}`;
  if (digits.startsWith('9') && digits.length === 10) return phoneCode + digits;
  return digits;
}

/** Many people start as if they were dialling: "00 375 …" abroad, or "8 912 …" at home, even after the country code. */
const withoutDiallingPrefix = (digits: string) => digits.replace(/^0+/, '').replace(/^7?8(9\d{9})$/, '7$1');

/** Formats a number the way its country does, however it was entered: "8 (912) …", "+7912…", "912…". */
export const phoneMask = (defaultCountryCode: string): MaskRule => {
  const { phoneCode, subCodes } = getCountryByCode(defaultCountryCode);
  return {
    maskOf: (digits) => getMask(digits, defaultCountryCode),
    correct(digits, typed) {
      // Customers who have deleted everything, even the "+", start again with "912…".
      const isDomestic = subCodes.includes(typed);
      return isDomestic ? phoneCode + digits : withoutDiallingPrefix(digits);
    },
    readWhole(text) {
      const phone = withoutExtension(text);
      // In "+49 (0) 170 …", the zero is only dialled within the country.
      const digits = withoutDiallingPrefix(digitsOf(phone.replace('(0)', '')));
      const isInternational = /^\+\d/.test(phone);
      if (isInternational) return digits; // "+852 …" is Hong Kong, not a domestic "8 52…"
      const number = correctPhone(digits, phoneCode);
      return isCompletePhone(number, defaultCountryCode) ? number : undefined;
    },
  };
};
