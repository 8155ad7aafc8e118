import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { getSignedInCustomer, requireCustomer } from '@core/network';
import { type ChatFiles, dataOf } from '../api/chatClient';
import {
  ChatWidgetSendMessageDocument,
  ChatWidgetSendMessageIFileDocument,
  type ChatWidgetSendMessageMutation,
  ChatWidgetSendMessageOFileDocument,
} from '../api/ChatWidgetMessages.generated';
import { useChatClient, useChatPersister } from '../api/contexts';
import { type ChatProps, getMutationKey } from '../api/queryKeys';
import { type ChatUser, type MessageImage, parseMessage, type WidgetMessage } from '../api/records';
import { useFetcherLog } from '../events/useFetcherLog';
import { createStubMessage } from '../messages/createStubMessage';
import { canBe, receiveAnswer } from './arrivals';
import { findPhotos, forgetPhotos, keepPhotos } from './keptPhotos';
import { findLaterMessage, loadPage, MESSAGES_PAGE_SIZE } from './loadPage';
import {
  addMessage,
  changeMessages,
  createEmptyMessengerPage,
  createKey,
  dropMessage,
  findMessage,
  findNewestId,
  hasArrived,
  isUnsent,
  type MessengerPage,
} from './pages';
import { sendInOrder } from './sendInOrder';
import { toStored, useChatHistory } from './useChatHistory';

type NewMessage = {
  chatId: string;
  /** For a photo message, the caption. */
  text?: string;
  /** The customer. */
  author: ChatUser;
  files?: ChatFiles;
  /** The photos to show while they are being sent. */
  images?: readonly MessageImage[];
  $key?: undefined;
};
/** A failed message is sent again with everything known about it. */
export type SendMessageVariables = NewMessage | (WidgetMessage & { chatId: string; files?: undefined });

type Reply = ChatWidgetSendMessageMutation;

/**
 * The message as it appears while being sent. It is never placed above earlier messages, even if the phone's clock
 * is slow.
 */
function createMessage(call: SendMessageVariables, pages: MessengerPage[]): WidgetMessage {
  const { $key = createKey(), author, text } = call;
  const images = call.$key ? findPhotos(call.$key)?.images : call.images;
  const hasLostPhotos = call.$key && call.images && !images;
  if (hasLostPhotos && !text) return { ...call, $state: 'send' };
  const newest = Date.parse(pages.at(-1)?.messages.at(-1)?.dateCreated ?? '') || 0;
  const dateCreated = new Date(Math.max(Date.now(), newest + 1)).toISOString();
  const stub = createStubMessage({ $key, $state: 'send', author, dateCreated, text }, images);
  // Without its photos, this is just a text message, so treat it as a new one.
  return call.$key && !hasLostPhotos
    ? { ...stub, $sentAfter: call.$sentAfter, $others: call.$others }
    : { ...stub, $sentAfter: findNewestId(pages) };
}

/** Sends a message and shows it at once. If this fails, it stays in the chat as failed, even after a restart. */
export function useSendMessageMutation(chatProps: ChatProps) {
  const client = useQueryClient();
  const chatClient = useChatClient();
  const { failedMessages } = useChatPersister();
  const history = useChatHistory(chatProps);
  const mutationKey = getMutationKey('send', chatProps);

  /** Store the message before sending the request, because the app may close at any moment. */
  async function show(message: WidgetMessage, isAgain: boolean): Promise<void> {
    const pages = history.read();
    if (pages?.length)
      return history.settle((held) => {
        if (!isAgain) return addMessage(held, message);
        return findMessage(held, message._id) ? addMessage(dropMessage(held, message._id), message) : held;
      });
    const chat = { _id: chatProps.chatId, messagesCount: null, unreadMessageCount: null };
    history.begin(createEmptyMessengerPage(chat, [message]));
    void history.reload({ anew: false });
    return failedMessages?.add(chatProps.chatId, toStored(message));
  }

  /** Without this mark, the server's copy could not be distinguished from an older message. */
  async function findMark($key: string): Promise<void> {
    const loadNewest = () => loadPage(chatClient, { ...chatProps, pageParam: { last: MESSAGES_PAGE_SIZE } });
    const $sentAfter = findNewestId(history.read()) ?? (await loadNewest()).loaded?.last ?? '0';
    await history.settle((pages) => changeMessages(pages, [$key], (message) => ({ ...message, $sentAfter })));
  }

  async function request(call: SendMessageVariables): Promise<Reply> {
    const { author: _author, files = call.$key && findPhotos(call.$key)?.files, ...message } = call;
    const variables = { ...message, ...client.getMutationDefaults(mutationKey).meta };
    if (!files) return dataOf(await chatClient.fetchGql(ChatWidgetSendMessageDocument, variables));
    const isOrder = chatProps.relType === 'ORDER';
    const document = isOrder ? ChatWidgetSendMessageOFileDocument : ChatWidgetSendMessageIFileDocument;
    return dataOf(await chatClient.uploadGql(document, variables, files));
  }

  async function deliver(
    call: SendMessageVariables,
    message: WidgetMessage,
    customerId: string | undefined,
  ): Promise<Reply> {
    if (call.$key && call.$sentAfter !== undefined) {
      // Perhaps only the response was lost.
      const isIt = (later: WidgetMessage) => canBe(later, call);
      const arrived = await findLaterMessage(chatClient, chatProps, call.$sentAfter, isIt);
      if (arrived) return { sendMessage: { published: true, message: arrived } };
    }
    if (message.$sentAfter === undefined) await findMark(message.$key);
    // A photo message without a caption, whose photos are gone.
    if (message.images?.length === 0) throw new Error('Failed to send message');
    await requireCustomer(customerId); // somebody else may have signed in before its turn comes
    const reply = await request(call);
    if (!reply.sendMessage?.published) throw new Error('Failed to send message');
    return reply;
  }

  const deliverInOrder = useFetcherLog(
    async (call: SendMessageVariables, message: WidgetMessage, customerId: string | undefined) => {
      try {
        return await sendInOrder(chatClient, chatProps.chatId, () => deliver(call, message, customerId));
      } catch (error) {
        if (!hasArrived(history.read(), message.$key)) throw error;
        return { sendMessage: { published: true, message: null } };
      }
    },
    ['SEND_MESSAGE', 'SEND_MESSAGE_SUCCESS', 'SEND_MESSAGE_ERROR'],
    { includeResponse: true },
  );

  async function send(call: SendMessageVariables): Promise<Reply> {
    const message = createMessage(call, history.read() ?? []);
    const { $key } = message;
    if (call.files) keepPhotos($key, { files: call.files, images: call.images ?? [] });
    let reply: Reply;
    try {
      const [customerId] = await Promise.all([getSignedInCustomer(), show(message, Boolean(call.$key))]);
      reply = await deliverInOrder(call, message, customerId);
    } catch (error) {
      history.change((pages) => changeMessages(pages, [$key], (unsent) => ({ ...unsent, $state: 'error' })));
      throw error;
    }
    const answer = parseMessage(reply.sendMessage?.message);
    if (answer) await history.settle((pages) => receiveAnswer(pages, $key, answer));
    // The message has arrived, so it will be in the chat's next page.
    else void history.reload({ anew: true });
    await failedMessages?.remove(chatProps.chatId, $key);
    forgetPhotos($key);
    return reply;
  }

  return useMutation({ mutationKey, mutationFn: send });
}

/** The actions for a message that could not be sent. */
export function useFailedMessages(chatProps: ChatProps) {
  const { failedMessages } = useChatPersister();
  const history = useChatHistory(chatProps);
  const { mutate } = useSendMessageMutation(chatProps);
  const { chatId } = chatProps;
  return {
    resend: useCallback(
      ({ _id }: WidgetMessage) => {
        // The message may have arrived or been sent again since the customer was asked.
        const failed = findMessage(history.read() ?? [], _id);
        // If only a change of the message has failed, the server already has it.
        if (failed?.$state === 'error' && isUnsent(failed)) mutate({ ...failed, chatId });
      },
      [chatId, history, mutate],
    ),
    cancel: useCallback(
      (message: WidgetMessage) => {
        if (!isUnsent(message)) return;
        const { $key } = message;
        history.change((pages) => dropMessage(pages, $key));
        forgetPhotos($key);
        void failedMessages?.remove(chatId, $key);
      },
      [chatId, failedMessages, history],
    ),
  };
}
