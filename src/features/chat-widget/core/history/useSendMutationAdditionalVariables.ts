import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { type ChatProps, getMutationKey } from '../api/queryKeys';

/** Adds these variables to every message sent in the chat, until others are set. Always pass the same object. */
export function useSendMutationAdditionalVariables(
  chatProps: ChatProps,
  meta: Record<string, unknown>,
): void {
  const cache = useQueryClient();
  useEffect(
    () => cache.setMutationDefaults(getMutationKey('send', chatProps), { meta }),
    [cache, chatProps, meta],
  );
}
