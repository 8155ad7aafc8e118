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
/** A hook that stores the text. Until `isReady` is true, the customer hasn't edited it, so there is nothing to store. */
type PersistHook = (chatId: string, text: string, isReady: boolean) => void;

const NOTHING_STORED = { draftText: '', failedMessages: [] };

/** The text of an unsent message. It begins with the stored draft, which never replaces what the customer has written. */
export function usePersistedText(
  chatProps: ChatProps,
  usePersist: PersistHook,
): [text: string, setText: SetText] {
  const stored = useWidgetSenderState(chatProps, {
    // Another screen may have changed it, or another customer may have signed in.
    refetchOnMount: 'always',
    placeholderData: NOTHING_STORED,
  });
  // Only fields that were read here cause a render when they change. Most chats have no draft, and need none.
  const draft = stored.data && stored.isFetchedAfterMount ? stored.data : '';
  const [{ transient, written }, setTexts] = useState<Texts>({ transient: '' });
  const text = written ?? draft;
  // oxlint-disable-next-line react/hooks -- each component always passes the same one
  usePersist(chatProps.chatId, text, written !== undefined);

  const setText = usePersistCallback<Parameters<SetText>, void>((next, isTransient) =>
    setTexts((texts) => {
      const changed = typeof next === 'function' ? next(texts.written ?? draft) : next;
      return isTransient ? { ...texts, transient: changed } : { written: changed, transient: '' };
    }),
  );
  return [transient || text, setText];
}
