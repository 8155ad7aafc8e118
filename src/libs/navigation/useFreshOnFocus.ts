import { useFocusEffect } from '@react-navigation/native';
import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { usePersistCallback } from '@core/hooks';

/** In milliseconds. When one screen above is replaced by another, this screen can be focused for this long. */
const PASSING_FOCUS = 150;

/** Refetches a query when the customer opens the screen, or only when they return to it. */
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
      // A screen that is just opening is already fetching. For a return, an earlier request may be too old: its
      // response won't contain what the customer has done since.
      const fetchAnew = (cancelRefetch: boolean) => client.invalidateQueries({ queryKey }, { cancelRefetch });
      if (!isReturn) return void fetchAnew(false);
      const timer = setTimeout(() => {
        const isFirst = client.getQueryData(queryKey) === undefined && client.isFetching({ queryKey }) > 0;
        const fetched = fetchAnew(true);
        // The very first response can't be replaced while it is on its way, only followed by another one: a single one,
        // however often the customer has come back.
        if (isFirst) void fetched.then(() => fetchAnew(false));
      }, PASSING_FOCUS);
      return () => clearTimeout(timer);
    }),
  );
  // Must run after the effect above. A screen that a link has opened below others also counts as open.
  useEffect(() => {
    isOpen.current = true;
  }, []);
}
