import { useEffect } from 'react';
import { AppState } from 'react-native';
import { usePersistCallback } from '@core/hooks';
import { useChatPersister } from '../core/hooks';

/**
 * Stores a draft when the chat closes or the app goes to the background. If the customer hasn't edited it, the stored
 * one isn't changed: it may be newer, because the same chat can be open on several screens.
 */
export function usePersistInputText(chatId: string, text: string, isReady: boolean): void {
  const { inputText } = useChatPersister();
  const save = usePersistCallback(() => {
    if (isReady) void inputText.set(chatId, text);
  });
  // Text that was sent must not come back as a draft, even if the app closes without warning.
  useEffect(() => {
    if (isReady && text === '') save();
  }, [isReady, save, text]);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') save();
    });
    return () => {
      subscription.remove();
      save();
    };
  }, [save]);
}
