import { onceForEach } from '@core/onceForEach';
import { takeTurns } from '@core/takeTurns';
import { giveUpAfter } from '@core/waiting';
import type { ChatClient } from '../api/chatClient';

/** How many milliseconds a message can delay the next one. A slow photo must not hold up the text. */
const PATIENCE = 20_000;

const turnsOf = onceForEach((_chatClient: ChatClient) => new Map<string, ReturnType<typeof takeTurns>>());

/** Sends a chat's messages in the order they were written. */
export async function sendInOrder<Reply>(
  chatClient: ChatClient,
  chatId: string,
  send: () => Promise<Reply>,
): Promise<Reply> {
  const turns = turnsOf(chatClient);
  const takeTurn = turns.get(chatId) ?? takeTurns();
  turns.set(chatId, takeTurn);
  return new Promise((resolve, reject) => {
    const begin = () => {
      const reply = send();
      reply.then(resolve, reject);
      return giveUpAfter(PATIENCE, reply);
    };
    takeTurn(begin).catch(() => {}); // the sender handles the failure
  });
}
