import { useRef } from 'react';
import { useMount, usePersistCallback } from '@core/hooks';
import { smsReader } from '@platform/sms';

/** The code in a message: the first four consecutive digits. */
export const findCode = (text: string): string | undefined => /\d{4}/.exec(text)?.[0];

/**
 * Reads the code from the next text message, on phones that allow it. Returns a function that waits for another
 * message.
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
