import { Linking } from 'react-native';
import { expect, it, vi } from 'vitest';
import { callPhoneNumber } from '.';

it.each([
  ['+7 (916) 123–45–67', '+79161234567'],
  ['(+7) 916 123-45-67', '+79161234567'],
  ['88001234567,,12', '88001234567'],
  ['8 800 123-45-67 доб. 12', '88001234567'],
  ['тел. 112', '112'],
])('calls "%s" as %s', async (phone, number) => {
  const open = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await callPhoneNumber(phone);
  expect(open).toHaveBeenCalledWith(`tel:${number}`);
});
