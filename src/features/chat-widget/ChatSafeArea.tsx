import { type ReactNode, useMemo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createRequired, useRequired } from '@core/requiredContext';

/** The space to keep free at the top and bottom of the window, in points. */
export type SafeArea = { top: number; bottom: number };

export type SafeInsets = { safeInsetTop?: number; safeInsetBottom?: number };

const ChatSafeAreaContext = createRequired<SafeArea>('ChatSafeAreaContext');

/** Without any insets, the phone's own apply. */
export function ChatSafeAreaContextProvider({
  children,
  safeInsetBottom,
  safeInsetTop,
}: SafeInsets & { children: ReactNode }) {
  const phone = useSafeAreaInsets();
  const isGiven = safeInsetTop !== undefined || safeInsetBottom !== undefined;
  const top = isGiven ? (safeInsetTop ?? 0) : phone.top;
  const bottom = isGiven ? (safeInsetBottom ?? 0) : phone.bottom;
  const area = useMemo(() => ({ top, bottom }), [bottom, top]);
  return <ChatSafeAreaContext value={area}>{children}</ChatSafeAreaContext>;
}

export const useChatSafeAreaContext = () =>
  useRequired(ChatSafeAreaContext, 'Undefined ChatSafeAreaContext.Provider');
