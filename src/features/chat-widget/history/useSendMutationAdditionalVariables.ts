import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { type ChatProps, getMutationKey } from '../api/queryKeys';

/** Every message of the chat is sent with these, until there are others. They have to keep their identity. */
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
