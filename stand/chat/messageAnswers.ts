import type { Mutation, Query } from '../answers.generated';

const notYet = () => {
  throw new Error('The stand has no open chats yet');
};

export const messageAnswers = {
  messengerWithChats: notYet,
  messengerChatMessages: notYet,
  sendMessage: notYet,
  sendOFileToChat: notYet,
  sendIFileToChat: notYet,
  editMessage: notYet,
  editImageMessage: notYet,
  deleteMessage: notYet,
  messageShown: notYet,
  isWritingTextToChat: notYet,
  callMessageAction: notYet,
} satisfies Partial<Record<keyof (Query & Mutation), unknown>>;
