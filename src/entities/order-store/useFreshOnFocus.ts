import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { usePersistCallback } from '@core/hooks';
import { useFocusEffect } from '@libs/navigation';

/** Fetches anew when the customer comes to the screen, or back to it. */
export function useFreshOnFocus(queryKey: QueryKey, { enabled = true } = {}): void {
  const client = useQueryClient();
  useFocusEffect(
    usePersistCallback(() => {
      // A screen that opens is fetching already.
      if (enabled) void client.invalidateQueries({ queryKey }, { cancelRefetch: false });
    }),
  );
}
