import { useEffect } from 'react';
import { AppState } from 'react-native';
import { type ChatProps, useWidgetQueriesRefetch } from '../core';

/** In milliseconds. After a longer absence, the socket may not notice in time that the phone was away. */
const LONG_ABSENCE = 3 * 60_000;

/** Keeps a chat's data fresh, also when the customer returns to the app. */
export function useRefetchOnReturn(chatProps: ChatProps): void {
  const { refetch } = useWidgetQueriesRefetch(chatProps);
  useEffect(() => {
    let leftAt: number | undefined;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') leftAt = Date.now();
      if (state !== 'active') return;
      if (leftAt !== undefined && Date.now() - leftAt > LONG_ABSENCE) void refetch(true);
      leftAt = undefined;
    });
    return () => subscription.remove();
  }, [refetch]);
}
