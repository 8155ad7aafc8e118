import { expect, it } from 'vitest';
import type { RawOrder } from '@entities/order';
import { getButtonActions, getProfileActions, selectOrderInfo } from './contactRules';

const phone = '+79000001001';
const link = '/reviews/add';

/** The buttons offered for specialist 1001. */
function offered(status: string, appointedId: string | null, chatId?: string) {
  const order = {
    status,
    authReviewLink: link,
    appointedPrep: { profile: { _id: appointedId } },
  } as Partial<RawOrder>;
  const info = selectOrderInfo({ orders: [order] });
  return getButtonActions(info, '1001', getProfileActions(info, { profileId: '1001', chatId, phone }));
}
const write = { sendMessage: true };
const call = { call: { phone } };

it.each([
  ['an open order', '10', null, undefined, { ...write, ...call }],
  ['a cancelled order', '90', '1001', 'chat', {}],
  ['a finished order of somebody else', '20', '1002', undefined, call],
  ['the same, but they have written', '30', '1002', 'chat', { ...write, ...call }],
  ['work that goes on', '30', '1001', undefined, { ...write, ...call }],
  ['work that is done', '40', '1001', 'chat', { review: { canEditReview: false, authReviewLink: link } }],
  ['work that was reviewed', '60', '1001', 'chat', { review: { canEditReview: true, authReviewLink: link } }],
  ['the work of somebody else that is done', '40', '1002', 'chat', { ...write, ...call }],
])('offers what fits %s', (_what, status, appointedId, chatId, expected) => {
  expect(offered(status, appointedId, chatId)).toEqual(expected);
});

it('lets the customer write while the order is not known', () => {
  const info = selectOrderInfo({ orders: [null] });
  expect(info).toEqual({});
  expect(getProfileActions(info, { profileId: '1001', phone: null })).toEqual(write);
});
