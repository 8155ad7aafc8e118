import { Metadata } from 'libphonenumber-js/core';
import metadata from 'libphonenumber-js/metadata.max.json';
import { describe, expect, it } from 'vitest';
import { applyEdit, countPlaces } from '../input/mask';
import { BASE_COUNTRIES, correctPhone, getCountryByCode, getCountryByPhone, phoneMask } from './countries';

describe('the country table', () => {
  /** The possible lengths of a mobile number, including the calling code. */
  function mobileLengths(countryCode: string): number[] {
    const plans = new Metadata(metadata);
    plans.selectNumberingPlan(countryCode.toUpperCase() as 'RU');
    const plan = plans.numberingPlan as unknown as {
      callingCode(): string;
      possibleLengths(): number[];
      type(name: 'MOBILE'): { possibleLengths(): number[] } | undefined;
    };
    const lengths = plan.type('MOBILE')?.possibleLengths() ?? plan.possibleLengths();
    return lengths.map((length) => plan.callingCode().length + length);
  }

  it('has a mask that a mobile number fills, for every country', () => {
    const unfillable = BASE_COUNTRIES.filter(
      ({ countryCode, mask }) => !mobileLengths(countryCode).includes(countPlaces(mask)),
    );
    expect(unfillable).toEqual([]);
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
  ['5255', 'mx'],
  ['521', 'by'],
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
  const edit = (before: string, after: string) => {
    const selection = { start: before.length, end: before.length };
    return applyEdit(phoneMask('ru'), { before, selection, after, caret: after.length }).text;
  };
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
