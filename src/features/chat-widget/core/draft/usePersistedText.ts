import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { usePersistCallback } from '@core/hooks';
import { useChatPersister } from '../api/contexts';
import { type ChatProps, getWidgetStorageKey } from '../api/queryKeys';

type Texts = {
  /** The customer's version of the draft, or undefined until they edit it. */
  written?: string;
  /** Temporarily shown instead of the text, but never stored. */
  transient: string;
};
/** A function receives the current text. A transient text is only shown until the next change. */
type SetText = (text: string | ((written: string) => string), transient?: boolean) => void;

/**
 * The text of an unsent message. It is stored when the chat closes or the app goes to the background, and restored
 * when the chat opens again. If the customer hasn't edited it, the stored text isn't changed.
 */
export function usePersistedText(chatProps: ChatProps): [text: string, setText: SetText] {
  const { inputText } = useChatPersister();
  const { chatId } = chatProps;
  const { data: draft = '' } = useQuery({
    queryKey: getWidgetStorageKey(chatProps),
    queryFn: () => inputText.get(chatId),
    gcTime: 0, // the device stores it
    staleTime: Infinity,
  });
  const [{ transient, written }, setTexts] = useState<Texts>({ transient: '' });

  const setText = usePersistCallback<Parameters<SetText>, void>((next, isTransient) =>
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
  // Text that was sent must not come back as a draft, even if the app closes without warning.
  useEffect(() => {
    if (written === '') save();
  }, [save, written]);
  return [transient || (written ?? draft), setText];
}
