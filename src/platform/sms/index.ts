import { startSmsHandling } from '@eabdullazyanov/react-native-sms-user-consent';
import { TurboModuleRegistry } from 'react-native';
import type { SmsReader } from './types';

/** Android asks the customer whether the app may read the message. On an iPhone, the keyboard suggests the code. */
export const smsReader: SmsReader = {
  listen(onMessage) {
    if (!TurboModuleRegistry.get('ReactNativeSmsUserConsent')) return () => {};
    let stop: (() => void) | undefined = startSmsHandling((message) => {
      if (message?.sms) onMessage(message.sms);
    });
    return () => {
      stop?.(); // stopping it twice causes a warning
      stop = undefined;
    };
  },
};
