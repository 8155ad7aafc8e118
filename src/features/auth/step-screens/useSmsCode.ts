import { useRef } from 'react';
import { useMount, usePersistCallback } from '@core/hooks';
import { smsReader } from '@platform/sms';

/** Takes the code out of the next message, where the phone shows messages to the app. Gives a way to wait for another one. */
export function useSmsCode(onCode: (code: string) => void): () => void {
  const stop = useRef(() => {});
  const read = (text: string) => {
    const [code] = /\d{4}/.exec(text) ?? [];
    if (!code) return;
    stop.current();
    onCode(code);
  };
  const readLatest = usePersistCallback(read);
  const listen = usePersistCallback(() => {
    stop.current();
    stop.current = smsReader.listen(readLatest);
  });
  useMount(() => {
    listen();
    return () => stop.current();
  });
  return listen;
}
