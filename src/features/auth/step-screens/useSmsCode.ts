import { useRef } from 'react';
import { useMount, usePersistCallback } from '@core/hooks';
import { smsReader } from '@platform/sms';

/** The code in a message: its first four digits in a row. */
export const findCode = (text: string): string | undefined => /\d{4}/.exec(text)?.[0];

/**
 * Reads the code from the next text message, on phones that show it to the app. Returns a function that waits for
 * another one.
 */
export function useSmsCode(onCode: (code: string) => void): () => void {
  const stop = useRef(() => {});
  const read = (text: string) => {
    const code = findCode(text);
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
