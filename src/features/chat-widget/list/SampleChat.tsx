import { type ComponentProps, useRef } from 'react';
import { View } from 'react-native';
import type { ListRef } from '@libs/uikit-rn';
import { ChatContext, type ChatContextValue } from '../api/contexts';
import type { ChatOptionsOverride } from '../options/chatOptions';
import { ChatOptionsProvider } from '../options/ChatOptionsProvider';
import { MessageList } from './MessageList';
import { ScrollContainer } from './ScrollContainer';

const nothing = () => {};
const silent: ChatContextValue = {
  isAdminMode: false,
  isMessageActionLoading: false,
  onMessageAction: nothing,
  onMessageContextMenuAction: nothing,
  onMessageDelete: nothing,
  onMessageEdit: nothing,
  onMessageImage: nothing,
};

type SampleChatProps = Pick<ComponentProps<typeof MessageList>, 'messages' | 'firstUnreadId'> &
  Partial<Pick<ComponentProps<typeof MessageList>, 'hasPrevPage' | 'onEndReached' | 'onFailedPress'>> & {
    badge?: string;
    context?: Partial<ChatContextValue>;
    options?: ChatOptionsOverride;
    onMessagesShown?: (ids: string[]) => void;
  };

/** Messages without a chat around them, for examples, tests and the benchmark. */
export function SampleChat({
  badge = '',
  context,
  options,
  onMessagesShown = nothing,
  hasPrevPage = false,
  onEndReached = nothing,
  onFailedPress = nothing,
  ...messages
}: SampleChatProps) {
  const list = useRef<ListRef>(null);
  return (
    <ChatOptionsProvider options={options}>
      <ChatContext value={{ ...silent, ...context }}>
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
      </ChatContext>
    </ChatOptionsProvider>
  );
}
