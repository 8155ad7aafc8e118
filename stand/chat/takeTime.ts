import { chance } from '../chance';
import { times } from '../dates';
import type { World } from '../world';

type Writing = {
  /** If this becomes false, the specialist stops. */
  makesSense: () => boolean;
  showTyping: (isWriting: boolean) => void;
  send: () => void;
};

/** Waits, types and sends. The same words always take the same time. */
export function takeTime({ clock }: World, words: string[], { makesSense, showTyping, send }: Writing) {
  const start = 2 + 3 * chance(...words, 'thinks');
  const end = start + 4 + 5 * chance(...words, 'types');
  const inSeconds = (seconds: number, act: () => void) => clock.after(seconds * times.second, act);
  let isTyping = false;
  // Repeated while the specialist is typing, because the app forgets it after a few seconds.
  for (let time = start; time < end; time += 3)
    inSeconds(time, () => {
      if (!makesSense()) return;
      showTyping(true);
      isTyping = true;
    });
  inSeconds(end, () => {
    if (isTyping) showTyping(false);
    if (makesSense()) send();
  });
}
