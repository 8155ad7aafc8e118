import { takeTurns } from '@core/takeTurns';
import { giveUpAfter } from '@core/waiting';

/** How long a message holds up the next one, in milliseconds: a slow photo must not keep the words back. */
const PATIENCE = 20_000;

const turns = new Map<string, ReturnType<typeof takeTurns>>();

/** Messages of one chat go out in the order in which they were written. */
export async function sendInOrder<Reply>(chatId: string, send: () => Promise<Reply>): Promise<Reply> {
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
