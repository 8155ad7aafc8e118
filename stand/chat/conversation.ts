// Chooses a specialist's answer to what the customer has written.
import { isAppointed, isToHave, type Meeting } from '../order/meeting';
import { trades } from '../profile/trades';
import { type ChatPhoto, type Message } from './chats';
import { offerContacts, offerReview, offerToChoose } from './offers';
import { type Occasion, wordsOf } from './words';

/** The first match determines what the message is about. */
const topics: [asksFor: RegExp, Occasion][] = [
  [/фото|пример|работ[ыу]|портфолио/i, 'works'],
  [/позвон|созвон|телефон|номер/i, 'phone'],
  [/подробн|расскаж|что входит|как (это|вы) /i, 'details'],
  [/сколько|цен|сто[ия]т|дорого|дешевле|скидк/i, 'price'],
  [/когда|во сколько|сегодня|завтра|успе/i, 'time'],
  [/договорил|согласен|согласна|жду|подходит|отлично|хорошо|спасибо/i, 'agreed'],
];

/** Landscape, portrait and square. */
const sizes = [
  [600, 450],
  [450, 600],
  [500, 500],
];

export function worksOf({ order, specialist }: Meeting, count: number): ChatPhoto[] {
  const { pictures } = trades[specialist.trade];
  return Array.from({ length: count }, (_, index) => {
    const [width, height] = sizes[index % sizes.length]!;
    const name = pictures[index % pictures.length];
    const path = `/pictures/works/${name}.png?width=${width}&height=${height}&n=${index}`;
    return { id: `${order.id}${specialist.id}${index}`, path, width, height };
  });
}

/** What the messenger offers when the time is right. */
function offerAfter(topic: Occasion, meeting: Meeting): Partial<Message>[] {
  if (topic === 'phone') return [offerContacts()];
  if (topic !== 'agreed') return [];
  if (isToHave(meeting)) return [offerToChoose(meeting)];
  return isAppointed(meeting) && meeting.order.status === 40 ? [offerReview(meeting)] : [];
}

/** `count` is the number of messages the specialist has written so far. */
export function answerTo({ photos, text }: Message, meeting: Meeting, count: number): Partial<Message>[] {
  const { order, specialist } = meeting;
  const topic = photos ? 'photos' : (topics.find(([asksFor]) => asksFor.test(text))?.[1] ?? 'answer');
  const answer = { text: wordsOf(topic, specialist, order, count) };
  return [
    topic === 'works' ? { ...answer, photos: worksOf(meeting, 3) } : answer,
    ...offerAfter(topic, meeting),
  ];
}
