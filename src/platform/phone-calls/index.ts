import { Linking, Platform } from 'react-native';

/** Without an extension ("8 800 123-45-67,,12"), because its digits would become part of the number. */
export const withoutExtension = (phone: string) => /[+\d][^,;#a-zа-яё]*/i.exec(phone)?.[0] ?? '';

/** Opens the phone's dialler. Fails on devices that have none. */
export async function callPhoneNumber(phone: string): Promise<true> {
  const number = withoutExtension(phone).replaceAll(/(?!^\+)\D/g, '');
  try {
    // On an iPhone, only `telprompt` returns the customer to the app after the call.
    await Linking.openURL(`${Platform.OS === 'ios' ? 'telprompt' : 'tel'}:${number}`);
  } catch (cause) {
    throw new Error('Не удалось позвонить по номеру', { cause });
  }
  return true;
}
