import { type RefObject, useMemo } from 'react';
import {
  CHAT_EVENTS,
  type ChatEventListener,
  type ChatProps,
  ErrorBoundary,
  eventReporter,
  useEventReporter,
} from '../core';
import { Providers, type ProvidersProps } from '../Providers';
import type { ChatHandles } from '../sender/MessageSender';
import { ChatState } from '../states/ChatState';
import { ChatComponent, type ChatComponentProps } from './ChatComponent';

export type ChatRootProps = Partial<Pick<ChatProps, 'relType'>> &
  Omit<ChatProps, 'relType'> &
  Omit<ProvidersProps, 'children'> &
  Omit<ChatComponentProps, 'chatProps' | 'chatHandles'> & {
    /** Receive all events of this chat and of any others that are open. Always pass the same list. */
    listeners?: readonly ChatEventListener[];
    handles?: RefObject<ChatHandles | null>;
  };

const nobody: readonly ChatEventListener[] = [];

/** A complete chat with everything it needs. */
export function ChatRoot({
  relType = 'ORDER',
  relValue,
  chatId,
  listeners = nobody,
  handles,
  bottomSlot,
  keyboardBehavior,
  keyboardVerticalOffset,
  ...provided
}: ChatRootProps) {
  useEventReporter(listeners);
  const chatProps = useMemo(() => ({ relType, relValue, chatId }), [relType, relValue, chatId]);
  return (
    <Providers {...provided}>
      {/* Another chat starts from scratch, with its own draft. */}
      <ErrorBoundary
        key={`${relType}-${relValue}-${chatId}`}
        fallback={<ChatState state="error" />}
        onError={(error, info) =>
          eventReporter.report({
            type: CHAT_EVENTS.RENDER_ERROR,
            level: 'FATAL',
            details: { error, info, component: 'Chat' },
          })
        }
      >
        <ChatComponent
          chatProps={chatProps}
          chatHandles={handles}
          bottomSlot={bottomSlot}
          keyboardBehavior={keyboardBehavior}
          keyboardVerticalOffset={keyboardVerticalOffset}
        />
      </ErrorBoundary>
    </Providers>
  );
}
