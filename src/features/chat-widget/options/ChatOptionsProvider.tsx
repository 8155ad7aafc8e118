import { type PropsWithChildren, useMemo } from 'react';
import type { ChatOptionsOverride } from '../core';
import { mergeOptions } from './mergeOptions';
import { ChatOptionsContext } from './useOptions';

/** Always pass the same options object: a new one renders the whole chat again. */
export function ChatOptionsProvider({
  options,
  children,
}: PropsWithChildren<{ options?: ChatOptionsOverride }>) {
  const merged = useMemo(() => mergeOptions(options), [options]);
  return <ChatOptionsContext value={merged}>{children}</ChatOptionsContext>;
}
