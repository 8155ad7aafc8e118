import { Metadata } from 'libphonenumber-js/core';
import metadata from 'libphonenumber-js/metadata.max.json';
import examples from 'libphonenumber-js/mobile/examples';
import { describe, expect, it } from 'vitest';
import { applyEdit, countPlaces, countRequiredPlaces, digitsOf } from '../input/mask';
import {
  BASE_COUNTRIES,
  correctPhone,
  getCountryByCode,
  getCountryByPhone,
  isCompletePhone,
  phoneMask,
} from './countries';

/** The text of the field after a change at its end. */
const edit = (before: string, after: string) => {
  const selection = { start: before.length, end: before.length };
  return applyEdit(phoneMask('ru'), { before, selection, after, caret: after.length }).text;
};
const type = (before: string, typed: string) =>
  typed.split('').reduce((text, character) => edit(text, text + character), before);

describe('the country table', () => {
  /** An example of a mobile number, and the lengths it may have, including the calling code. */
  function mobileNumbersOf(countryCode: string) {
    const country = countryCode.toUpperCase() as 'RU';
    const plans = new Metadata(metadata);
    plans.selectNumberingPlan(country);
    const plan = plans.numberingPlan as unknown as {
      callingCode(): string;
      possibleLengths(): number[];
      type(name: 'MOBILE'): { possibleLengths(): number[] } | undefined;
    };
    const code = plan.callingCode();
    const lengths = plan.type('MOBILE')?.possibleLengths() ?? plan.possibleLengths();
    return { example: code + examples[country], lengths: lengths.map((length) => code.length + length) };
  }

  it('has masks whose shortest and longest numbers are possible mobile numbers', () => {
    const impossible = BASE_COUNTRIES.filter(({ countryCode, mask }) => {
      const { lengths } = mobileNumbersOf(countryCode);
      return ![countRequiredPlaces(mask), countPlaces(mask)].every((length) => lengths.includes(length));
    });
    expect(impossible).toEqual([]);
  });

  it('lets customers of every country type their whole number', () => {
    const numbers = BASE_COUNTRIES.map(({ countryCode }) => [
      countryCode,
      mobileNumbersOf(countryCode).example,
    ]);
    numbers.push(
      // Longer or shorter than the examples of these countries.
      ['bg', '359881234567'],
      ['de', '491701234567'],
      ['kh', '855881234567'],
      ['li', '4237801234'],
      ['my', '601112345678'],
      ['nz', '642041234567'],
    );
    const typed = numbers.map(([, number]) => {
      const text = type('+', number!);
      return [getCountryByPhone(text, 'ru').countryCode, isCompletePhone(text) ? digitsOf(text) : text];
    });
    expect(typed).toEqual(numbers);
  });

  it('keeps all digits of countries that it lacks', () => {
    const typed = ['212612345678', '2348021234567'].map((number) => type('+', number));
    expect(typed).toEqual(['+212 612 345 678', '+234 802 123 4567']);
    expect(typed.map((text) => isCompletePhone(text))).toEqual([true, true]);
    expect(isCompletePhone(typed[0]!.slice(0, 12))).toBe(false);
  });

  it('has placeholders in the format of the masks', () => {
    const placeholders = ['ru', 'by', 'sk', 'af', 'bs', 'gb'].map(
      (code) => getCountryByCode(code).placeholder,
    );
    expect(placeholders).toEqual([
      '+7',
      '+375',
      '421 199 99 999 99',
      '93 99 99 999 9999',
      '1242 9 999 999 9999',
      '44 99 999 999 9999',
    ]);
  });
});

it.each([
  ['79', 'ru'],
  ['77', 'kz'],
  ['7310', 'kz'],
  ['74', 'by'],
  ['1242', 'bs'],
  ['1204', 'ca'],
  ['1205', 'us'],
  ['1809', 'do'],
  ['1805', 'us'],
  ['1226', 'ca'],
  ['1787', 'pr'],
  ['11', 'by'],
  ['5222', 'mx'],
  ['614', 'au'],
  ['619', 'by'],
  ['+44 20', 'gb'],
  ['', 'by'],
  [undefined, 'by'],
])('finds the country of "%s": %s, where "by" is the fallback', (phone, countryCode) => {
  expect(getCountryByPhone(phone, 'by').countryCode).toBe(countryCode);
});

it.each([
  ['8 (912) 345-67-89', '79123456789'],
  ['912 345 67 89', '79123456789'],
  ['+7 912 345 67 89', '79123456789'],
  ['812 345 67 89', '8123456789'],
  ['123', '123'],
])('reads "%s" as %s', (phone, digits) => {
  expect(correctPhone(phone, '7')).toBe(digits);
});

describe('a number pasted into the field', () => {
  const paste = (before: string, pasted: string) => edit(before, before + pasted);

  it.each([
    ['+7', '+79123456789', '+7 912 345 67 89'],
    ['+7', '8 (912) 345-67-89', '+7 912 345 67 89'],
    ['+7', '912 345-67-89', '+7 912 345 67 89'],
    ['+7', '812 345-67-89', '+7 812 345 67 89'],
    ['', '8 912 345 67 89', '+7 912 345 67 89'],
    ['+7 912 345 67 89', '+7 999 111 22 33', '+7 999 111 22 33'],
    ['+7', '+375 29 123-45-67', '+375 29 123 45 67'],
    ['+7', '+852 9123 4567', '+852 9123 4567'],
    ['+7', '00 375 29 123-45-67', '+375 29 123 45 67'],
    ['+7', '+375 (0) 29 123-45-67', '+375 29 123 45 67'],
    ['+7', '8 912 345-67-89 доб. 12', '+7 912 345 67 89'],
    ['+7', '912 345-67-89, доб. 12', '+7 912 345 67 89'],
    ['+7', '+49 170 1234567 доб. 12', '+49 170 123 4567'],
    ['+7 912', '345', '+7 912 345'],
  ])('behind "%s", "%s" becomes "%s"', (before, pasted, text) => {
    expect(paste(before, pasted)).toBe(text);
  });

  it.each(['+7 891 234 56 78', '+8 912 345 67 8'])(
    '"%s" loses the 8 of domestic calls with the last digit',
    (typed) => {
      expect(paste(typed, '9')).toBe('+7 912 345 67 89');
    },
  );

  it('stays what it is if the phone fills it in, in place of the former text', () => {
    expect(edit('+7', '+852 9123 4567')).toBe('+852 9123 4567');
  });
});

it.each([
  ['', '9123456789', '+7 912 345 67 89'],
  ['', '89123456789', '+7 912 345 67 89'],
  ['', '79123456789', '+7 912 345 67 89'],
  ['', '375291234567', '+375 29 123 45 67'],
  ['+', '905012345678', '+90 501 234 56 78'],
])('in a field that was emptied to "%s", typing %s enters %s', (left, typed, text) => {
  expect(type(left, typed)).toBe(text);
});
