import type { StyleProp, ViewStyle } from 'react-native';
import { useOptions } from '../options/useOptions';
import { useKeyboardShown } from '../useKeyboardShown';

type ChatStateProps = {
  state: 'loading' | 'empty' | 'error';
  /** Retries after an error. Without it, there is no button. */
  resetError?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Shown when there are no messages to display. */
export function ChatState({ state, resetError, style }: ChatStateProps) {
  const { labels, layout, swap } = useOptions();
  const keyboardVisible = useKeyboardShown();
  const { EmptyState, ErrorState, LoadingState } = swap.chat;
  const view = { allowFontScaling: layout.allowFontScaling, keyboardVisible, style };
  switch (state) {
    case 'loading':
      return <LoadingState {...view} />;
    case 'empty':
      return <EmptyState {...view} title={labels.chatEmptyTitle} message={labels.chatEmptyMessage} />;
    case 'error':
      return (
        <ErrorState
          {...view}
          title={labels.chatErrorTitle}
          message={labels.chatErrorMessage}
          resetLabel={labels.chatErrorRetryLabel}
          resetError={resetError}
        />
      );
  }
}
