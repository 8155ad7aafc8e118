import { type ComponentProps, type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import type { ListRef } from '@libs/uikit-rn';
import { ChatContext, noop, type ChatContextValue, type ChatOptionsOverride } from '../core';
import { ChatOptionsProvider } from '../options/useOptions';
import { MessageList } from './MessageList';
import { ScrollContainer } from './ScrollContainer';

const silent: ChatContextValue = {
  isAdminMode: false,
  isMessageActionLoading: false,
  onMessageAction: noop,
  onMessageContextMenuAction: noop,
  onMessageDelete: noop,
  onMessageEdit: noop,
  onMessageImage: noop,
};

type SampleProvidersProps = {
  context?: Partial<ChatContextValue>;
  options?: ChatOptionsOverride;
  children: ReactNode;
};

/** The contexts that a message needs. */
export const SampleProviders = ({ context, options, children }: SampleProvidersProps) => (
  <ChatOptionsProvider options={options}>
    <ChatContext value={{ ...silent, ...context }}>{children}</ChatContext>
  </ChatOptionsProvider>
);

type ListProps = ComponentProps<typeof MessageList>;
type SampleChatProps = Pick<ListProps, 'messages' | 'firstUnreadId'> &
  Partial<Pick<ListProps, 'hasPrevPage' | 'onEndReached' | 'onFailedPress'>> &
  Omit<SampleProvidersProps, 'children'> & {
    badge?: string;
    onMessagesShown?: (ids: string[]) => void;
  };

/** Messages without a chat around them, for examples, tests and the benchmark. */
export function SampleChat({
  badge = '',
  context,
  options,
  onMessagesShown = noop,
  hasPrevPage = false,
  onEndReached = noop,
  onFailedPress = noop,
  ...messages
}: SampleChatProps) {
  const list = useRef<ListRef>(null);
  return (
    <SampleProviders context={context} options={options}>
      <View style={{ flex: 1 }}>
        <ScrollContainer
          ref={null}
          listRef={list}
          scrollButtonBadge={badge}
          onMessagesShown={onMessagesShown}
        >
          <MessageList
            ref={list}
            hasPrevPage={hasPrevPage}
            onEndReached={onEndReached}
            onFailedPress={onFailedPress}
            startId={messages.firstUnreadId}
            {...messages}
          />
        </ScrollContainer>
      </View>
    </SampleProviders>
  );
}
