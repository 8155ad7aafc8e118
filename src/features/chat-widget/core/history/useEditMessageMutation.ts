import { useMutation } from '@tanstack/react-query';
import { type ChatClient, type ChatFiles, type ChatGqlResult, dataOf } from '../api/chatClient';
import {
  ChatWidgetEditImageMessageWithoutUploadDocument,
  ChatWidgetEditImageMessageWithUploadDocument,
  ChatWidgetEditMessageDocument,
  type ChatWidgetEditMessageMutation,
} from '../api/ChatWidgetMessages.generated';
import { useChatClient } from '../api/contexts';
import { type ChatProps, getMutationKey } from '../api/queryKeys';
import { type MessageImage, parseMessage, type WidgetMessage } from '../api/records';
import { useFetcherLog } from '../events/useFetcherLog';
import { hasImageContent } from '../messages/sameMessage';
import { changeMessages } from './pages';
import { useChatHistory } from './useChatHistory';

type EditMessageVariables = {
  messageId: string;
  /** For a photo message, the caption. */
  text?: string;
  /** The photos that the message will show. */
  images?: MessageImage[];
  /** Which of the existing photos to keep. Required unless there are `files`. */
  savedImageIds: string[];
  /** New photos. */
  files?: ChatFiles;
  relType?: ChatProps['relType'];
};

export function callEditMutation(
  chatClient: ChatClient,
  { files, images: _images, relType, savedImageIds, ...text }: EditMessageVariables,
): Promise<ChatGqlResult<ChatWidgetEditMessageMutation>> {
  const photos = { ...text, savedImageIds, relType };
  if (files) return chatClient.uploadGql(ChatWidgetEditImageMessageWithUploadDocument, photos, files);
  return savedImageIds.length > 0
    ? chatClient.fetchGql(ChatWidgetEditImageMessageWithoutUploadDocument, photos)
    : chatClient.fetchGql(ChatWidgetEditMessageDocument, text);
}

/** Edits one of the customer's messages. The change is visible immediately. */
export function useEditMessageMutation(chatProps: ChatProps) {
  const chatClient = useChatClient();
  const history = useChatHistory(chatProps);
  const request = useFetcherLog(
    async (variables: EditMessageVariables) => {
      const answer = dataOf(await callEditMutation(chatClient, variables));
      if (!answer.editMessage?.published) throw new Error('Failed to edit message');
      return answer;
    },
    ['EDIT_MESSAGE', 'EDIT_MESSAGE_SUCCESS', 'EDIT_MESSAGE_ERROR'],
    { includeResponse: true },
  );
  return useMutation({
    mutationKey: getMutationKey('edit', chatProps),
    mutationFn: async (variables: EditMessageVariables) => {
      const { images, messageId, text = '' } = variables;
      const edit = (id: string, change: (message: WidgetMessage) => WidgetMessage): void =>
        void history.revise((pages) => changeMessages(pages, [id], change));
      const shown = { text, rawText: text, $state: 'edit' } as const;
      edit(messageId, (message) =>
        hasImageContent(message)
          ? { ...message, ...shown, images: images ?? message.images }
          : { ...message, ...shown },
      );
      try {
        const answer = await request(variables);
        const edited = answer.editMessage?.message;
        edit(edited?._id ?? '', (message) =>
          message.$state === 'edit' ? (parseMessage(edited, message.$key) ?? message) : message,
        );
        return answer;
      } catch (error) {
        edit(messageId, (message) => ({ ...message, $state: 'error' }));
        throw error;
      }
    },
  });
}
