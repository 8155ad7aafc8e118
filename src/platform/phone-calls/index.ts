import { Linking, Platform } from 'react-native';

/** Opens the phone's dialler. Fails on devices that have none. */
export async function callPhoneNumber(phone: string): Promise<true> {
  const number = phone.replaceAll(/(?!^\+)\D/g, '');
  try {
    // On an iPhone, only `telprompt` returns the customer to the app after the call.
    await Linking.openURL(`${Platform.OS === 'ios' ? 'telprompt' : 'tel'}:${number}`);
  } catch (cause) {
    throw new Error('Не удалось позвонить по номеру', { cause });
  }
  return true;
}
