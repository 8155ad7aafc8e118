import { useFocusEffect } from '@react-navigation/native';
import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { usePersistCallback } from '@core/hooks';

/** Milliseconds. So long the focus may rest on a screen while those above it give way to another one. */
const PASSING_FOCUS = 150;

/** Fetches anew when the customer comes to the screen, or only when they come back to it. */
export function useFreshOnFocus(
  queryKey: QueryKey,
  { enabled = true, onlyOnReturn = false }: { enabled?: boolean; onlyOnReturn?: boolean } = {},
): void {
  const client = useQueryClient();
  const isOpen = useRef(false);
  useFocusEffect(
    usePersistCallback(() => {
      const isReturn = isOpen.current;
      if (!enabled || (onlyOnReturn && !isReturn)) return undefined;
      // A screen that opens is fetching already.
      const fetchAnew = () => void client.invalidateQueries({ queryKey }, { cancelRefetch: false });
      if (!isReturn) return fetchAnew();
      const timer = setTimeout(fetchAnew, PASSING_FOCUS);
      return () => clearTimeout(timer);
    }),
  );
  // Only after the effect above. A screen that a link has opened below others counts as open too.
  useEffect(() => {
    isOpen.current = true;
  }, []);
}
