import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { KeyboardWrapper } from '@libs/keyboard';

export type AboveKeyboardProps = {
  /** How the chat makes room for the keyboard. "auto" chooses what suits the phone. */
  keyboardBehavior?: 'auto' | 'padding' | 'height';
  /** The space to keep free above the keyboard, in points. */
  keyboardVerticalOffset?: number;
};

const suitable = Platform.OS === 'ios' ? 'padding' : 'height';

/** Keeps the whole chat visible while the customer types. */
export const AboveKeyboard = ({
  keyboardBehavior = 'auto',
  keyboardVerticalOffset,
  children,
}: AboveKeyboardProps & { children: ReactNode }) => (
  <KeyboardWrapper
    behavior={keyboardBehavior === 'auto' ? suitable : keyboardBehavior}
    keyboardVerticalOffset={keyboardVerticalOffset}
  >
    {children}
  </KeyboardWrapper>
);
