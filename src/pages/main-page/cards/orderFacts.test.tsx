import { expect, it } from 'vitest';
import { type CardOrder, getUnreadMessagesCount, readOrder } from './orderFacts';

const chat = (profileId: string, unreadMessageCount: number | null) => ({
  unreadMessageCount,
  users: [null, {}, { profile: { _id: profileId } }],
});
const user = { chatsWithProfiles: [chat('1', 2), null, chat('2', null), chat('3', 4)] };

it.each([
  [null, undefined, 0],
  [user, undefined, 6],
  [user, '3', 4],
  [user, '2', 0],
  [user, '9', 0],
])('counts unread messages: %o, with %s', (orderUser, profileId, count) => {
  expect(getUnreadMessagesCount(orderUser, profileId)).toBe(count);
});

const review = (veltoMark: string) => ({ lastWrittenReview: { veltoMark } });
const authReviewLink = 'https://example.com/review';
const banned = { appointedPrep: { profile: { isBanned: true } } };

it.each([
  ['neither a link nor a mark', {}, [false, undefined, undefined]],
  ['a link', { authReviewLink }, [true, undefined, authReviewLink]],
  ['a mark', review('4'), [true, '4', null]],
  ['a mark that is none', review('0'), [false, undefined, undefined]],
  ['a link and a mark', { authReviewLink, ...review('5+') }, [true, '5+', null]],
  ['a blocked specialist', { authReviewLink, ...banned }, [false, undefined, authReviewLink]],
])('offers stars for an order with %s', (_what, order, stars) => {
  const { card, linkToRate } = readOrder(order as unknown as CardOrder);
  expect([card.isRatingVisible, card.reviewRating, linkToRate]).toEqual(stars);
});
