import { startSmsHandling } from '@eabdullazyanov/react-native-sms-user-consent';
import { TurboModuleRegistry } from 'react-native';
import type { SmsReader } from './types';

/** Android asks the person whether the app may see the message that has come. An iPhone's keyboard offers its code. */
export const smsReader: SmsReader = {
  listen(onMessage) {
    if (!TurboModuleRegistry.get('ReactNativeSmsUserConsent')) return () => {};
    let stop: (() => void) | undefined = startSmsHandling((message) => {
      if (message?.sms) onMessage(message.sms);
    });
    return () => {
      stop?.(); // it complains when it is stopped twice
      stop = undefined;
    };
  },
};
