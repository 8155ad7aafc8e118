import type { RefObject } from 'react';
import { type BottomSlot, BottomSlotContainer } from '../BottomSlotContainer';
import type { ChatProps } from '../core';
import { ChatCanvas } from '../list/ChatCanvas';
import { ChatSender } from '../sender/ChatSender';
import type { ChatHandles } from '../sender/MessageSender';
import { ChatState } from '../states/ChatState';
import { AboveKeyboard, type AboveKeyboardProps } from './AboveKeyboard';
import { useOpenChat } from './useOpenChat';

export type ChatComponentProps = AboveKeyboardProps & {
  chatProps: ChatProps;
  chatHandles?: RefObject<ChatHandles | null>;
  /** Shown between the messages and the input. */
  bottomSlot?: BottomSlot;
};

/** A chat: its messages or an error, and the input. */
export function ChatComponent({ chatProps, chatHandles, bottomSlot, ...keyboard }: ChatComponentProps) {
  const { state, isClosed, currentUser, messages, firstUnreadId, retry } = useOpenChat(chatProps);
  if (state === 'error') return <ChatState state="error" resetError={retry} />;
  return (
    <AboveKeyboard {...keyboard}>
      {state === 'loaded' && currentUser ? (
        <ChatCanvas
          chatProps={chatProps}
          messages={messages}
          currentUser={currentUser}
          firstUnreadId={firstUnreadId}
        />
      ) : (
        <ChatState state={state === 'empty' ? 'empty' : 'loading'} />
      )}
      <BottomSlotContainer>{bottomSlot}</BottomSlotContainer>
      {!isClosed && (
        <ChatSender
          chatProps={chatProps}
          chatHandles={chatHandles}
          currentUser={currentUser}
          disabled={state === 'loading'}
        />
      )}
    </AboveKeyboard>
  );
}
