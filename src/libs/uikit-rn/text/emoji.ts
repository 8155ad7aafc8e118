import type { ReactNode } from 'react';

/**
 * Characters that can be displayed as text or emoji, such as the heart and the sun. Fonts draw them in black and
 * white unless a variation selector follows, which many keyboards and databases omit.
 */
const textSigns =
  /[\u2600-\u2604\u260E\u2611\u2618\u261D\u2620\u2622\u2623\u2626\u262A\u262E\u262F\u2638-\u263A\u2640\u2642\u265F\u2660\u2663\u2665\u2666\u2668\u267B\u267E\u2692\u2694-\u2697\u2699\u269B\u269C\u26A0\u26A7\u26B0\u26B1\u26C8\u26CF\u26D1\u26D3\u26E9\u26F0\u26F1\u26F4\u26F7-\u26F9\u2702\u2708\u2709\u270C\u270D\u270F\u2712\u2714\u2716\u271D\u2721\u2733\u2734\u2744\u2747\u2763\u2764\u27A1](?![\uFE0E\uFE0F]|\uD83C[\uDFFB-\uDFFF])/g;
const asEmoji = '$&\uFE0F';

/** Adds missing variation selectors to a text's content. */
export function withEmoji(content: ReactNode): ReactNode {
  if (typeof content === 'string') return content.replace(textSigns, asEmoji);
  return Array.isArray(content) ? content.map(withEmoji) : content;
}
