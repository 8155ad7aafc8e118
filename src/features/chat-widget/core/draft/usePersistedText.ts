import { useState } from 'react';
import { usePersistCallback } from '@core/hooks';
import type { ChatProps } from '../api/queryKeys';
import { useWidgetSenderState } from './useWidgetStorage';

type Texts = {
  /** The customer's version of the draft, or undefined until they edit it. */
  written?: string;
  /** Temporarily shown instead of the text, but never stored. */
  transient: string;
};
/** A function receives the current text. A transient text is only shown until the next change. */
type SetText = (text: string | ((written: string) => string), transient?: boolean) => void;
/** A hook that stores the text. Until `isReady` is true, the device may have a draft that isn't shown yet. */
type PersistHook = (chatId: string, text: string, isReady: boolean) => void;

/** The text of an unsent message. It begins with the stored draft, which never replaces what the customer has written. */
export function usePersistedText(
  chatProps: ChatProps,
  usePersist: PersistHook,
): [text: string, setText: SetText] {
  // Always read anew: another screen may have changed it, or another customer may have signed in.
  const { data = '', isFetchedAfterMount } = useWidgetSenderState(chatProps, { refetchOnMount: 'always' });
  const draft = isFetchedAfterMount ? data : '';
  const [{ transient, written = draft }, setTexts] = useState<Texts>({ transient: '' });
  // oxlint-disable-next-line react/hooks -- each component always passes the same one
  usePersist(chatProps.chatId, written, isFetchedAfterMount);

  const setText = usePersistCallback<Parameters<SetText>, void>((next, isTransient) =>
    setTexts((texts) => {
      const text = typeof next === 'function' ? next(texts.written ?? draft) : next;
      return isTransient ? { ...texts, transient: text } : { written: text, transient: '' };
    }),
  );
  return [transient || written, setText];
}
