import { type PropsWithChildren, useMemo } from 'react';
import type { ChatOptionsOverride } from './chatOptions';
import { mergeOptions } from './mergeOptions';
import { ChatOptionsContext } from './useOptions';

/** The options have to keep their identity: with new ones the whole chat is drawn anew. */
export function ChatOptionsProvider({
  options,
  children,
}: PropsWithChildren<{ options?: ChatOptionsOverride }>) {
  const merged = useMemo(() => mergeOptions(options), [options]);
  return <ChatOptionsContext value={merged}>{children}</ChatOptionsContext>;
}
