import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { usePersistCallback } from '@core/hooks';
import { useChatPersister } from '../api/contexts';
import { type ChatProps, getWidgetStorageKey } from '../api/queryKeys';

type Texts = {
  /** What the customer has made of the draft; undefined until they touch it. */
  written?: string;
  /** Shown in its place for a while, but never kept. */
  transient: string;
};
/** A function gets what is written. */
type SetText = (text: string | ((written: string) => string), options?: { transient?: boolean }) => void;

/**
 * The text of an unsent message. The device keeps it when the chat is left or the app goes to the back, and gives it back
 * when the chat is opened again. What the customer has not touched stays there as it is.
 */
export function usePersistedText(chatProps: ChatProps): [text: string, setText: SetText] {
  const { inputText } = useChatPersister();
  const { chatId } = chatProps;
  const { data: draft = '' } = useQuery({
    queryKey: getWidgetStorageKey(chatProps),
    queryFn: () => inputText.get(chatId),
    gcTime: 0, // the device has it
    staleTime: Infinity,
  });
  const [{ transient, written }, setTexts] = useState<Texts>({ transient: '' });

  const setText = usePersistCallback<Parameters<SetText>, void>((next, { transient: isTransient } = {}) =>
    setTexts((texts) => {
      const text = typeof next === 'function' ? next(texts.written ?? draft) : next;
      return isTransient ? { ...texts, transient: text } : { written: text, transient: '' };
    }),
  );
  const save = usePersistCallback(() => {
    if (written !== undefined) void inputText.set(chatId, written);
  });
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') save();
    });
    return () => {
      subscription.remove();
      save();
    };
  }, [save]);
  // What was sent must not come back as a draft, even if the app ends without warning.
  useEffect(() => {
    if (written === '') save();
  }, [save, written]);
  return [transient || (written ?? draft), setText];
}
