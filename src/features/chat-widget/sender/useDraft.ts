import { type ChatProps, usePersistedText } from '../core';
import { usePersistInputText } from './usePersistInputText';

/** The text in a chat's input. */
// oxlint-disable-next-line react/hooks -- always the same one
export const useDraft = (chatProps: ChatProps) => usePersistedText(chatProps, usePersistInputText);
