import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';
import { usePersistCallback } from '@core/hooks';
import { useFocusEffect } from '@libs/navigation';

/** Fetches anew when the customer comes to the screen, or only when they come back to it. */
export function useFreshOnFocus(
  queryKey: QueryKey,
  { enabled = true, onlyOnReturn = false }: { enabled?: boolean; onlyOnReturn?: boolean } = {},
): void {
  const client = useQueryClient();
  const wasOpen = useRef(false);
  useFocusEffect(
    usePersistCallback(() => {
      const isWanted = enabled && (wasOpen.current || !onlyOnReturn);
      wasOpen.current = true;
      // A screen that opens is fetching already.
      if (isWanted) void client.invalidateQueries({ queryKey }, { cancelRefetch: false });
    }),
  );
}
