import { onceForEach } from '@core/onceForEach';
import { takeTurns } from '@core/takeTurns';
import { giveUpAfter } from '@core/waiting';
import type { ChatClient } from '../api/chatClient';

/** How long a message holds up the next one, in milliseconds: a slow photo must not keep the words back. */
const PATIENCE = 20_000;

const turnsOf = onceForEach((_chatClient: ChatClient) => new Map<string, ReturnType<typeof takeTurns>>());

/** Messages of one chat go out in the order in which they were written. */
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
    takeTurn(begin).catch(() => {}); // whoever sends hears of the failure
  });
}
