import { createStubMessage, type WidgetMessage } from '../core';

type SystemMessage = { $key: string; text: string; dateCreated?: string };

/** A line that the chat itself adds among the messages. */
export const createFakeSystemMessage = (message: SystemMessage): WidgetMessage =>
  createStubMessage({
    ...message,
    $type: 'system',
    author: { _id: '_system', extUserId: '_system', extUserType: 'BOT' },
  });
