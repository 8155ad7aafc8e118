import { type PropsWithChildren, useEffect, useMemo } from 'react';
import { createRequired, useRequired } from '@core/requiredContext';
import { setGlobalTimezone } from '../messages/setGlobalTimezone';
import type { ChatOptions, ChatOptionsOverride } from './chatOptions';

/** Applies the options that reach beyond their chat. */
export function coreSideEffects({ behaviour: { fixedTimezone } }: ChatOptions): void {
  if (fixedTimezone) setGlobalTimezone(fixedTimezone);
}

/** Creates the context of a chat's options. `merge` adds the platform's own, and must return all of them. */
export function initChatOptionsContext(merge: (options?: ChatOptionsOverride) => ChatOptions) {
  const ChatOptionsContext = createRequired<ChatOptions>('ChatOptionsContext');

  /** Always pass the same options object: a new one renders the whole chat again. */
  function ChatOptionsProvider({ options, children }: PropsWithChildren<{ options?: ChatOptionsOverride }>) {
    const merged = useMemo(() => merge(options), [options]);
    useEffect(() => coreSideEffects(merged), [merged]);
    return <ChatOptionsContext value={merged}>{children}</ChatOptionsContext>;
  }

  const useOptions = () =>
    useRequired(ChatOptionsContext, 'useOptions should be used within the ChatOptionsProvider!');

  return { ChatOptionsContext, ChatOptionsProvider, useOptions };
}
