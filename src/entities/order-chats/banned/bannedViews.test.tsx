import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { monitoring } from '@platform/monitoring';
import { BannedStateSelectedSpec } from '..';
import { changeOrder } from '../../../../stand/order/changeOrder';
import { openScreen } from '../../../../tests/openScreen';

const profile = { id: '1001', name: 'Сергей П.', avatar: null, reviewsCount: 128 };

it('offers once to drop a chosen specialist who is blocked, and tells of that once', async () => {
  const goToSupportChatPress = vi.fn();
  const sent = vi.spyOn(monitoring, 'event').mock.calls; // receives every analytics event
  const { stand, world } = openScreen(() => (
    <BannedStateSelectedSpec
      profile={profile}
      orderId="812"
      chatId="8121001"
      router={{ goToSupportChatPress }}
    />
  ));
  changeOrder(world, { id: '812', appointedId: '1001' });
  fireEvent.click(await screen.findByText('Написать в поддержку'));
  expect(goToSupportChatPress).toHaveBeenCalledOnce();
  await expect
    .poll(() => stand.received.requests.map(({ operation }) => operation))
    .toContain('MessengerChatsActions');

  await expect
    .poll(() => {
      fireEvent.click(screen.getByText('Отказаться от специалиста'));
      return world.orders[0]!.appointedId;
    })
    .toBeNull();
  await waitFor(() =>
    expect(stand.received.requests.filter(({ operation }) => operation === 'ChatAction')).toHaveLength(1),
  );
  expect(sent.filter(([name]) => name === 'banned_prep_shown')).toHaveLength(1);
  expect(sent).toContainEqual([
    'banned_prep_action_clicked',
    expect.objectContaining({ action_id: 'snyat' }),
  ]);
});

const open = (chatId: string) =>
  openScreen(() => (
    <BannedStateSelectedSpec {...{ profile, chatId }} orderId="812" router={{ goToSupportChatPress() {} }} />
  ));

it('says that a blocked specialist can not be dropped if their chat does not allow it', async () => {
  open('8121001');
  const drop = await screen.findByRole('button', { name: 'Отказаться от специалиста' });
  const isDisabled = () => drop.getAttribute('aria-disabled') === 'true';
  expect(isDisabled()).toBe(true); // a second tap on the order's card would drop them
  await waitFor(() => expect(isDisabled()).toBe(false));
  fireEvent.click(drop);
  await screen.findByText('Что-то пошло не так');
});

it('only offers support if a blocked specialist has no chat', async () => {
  open('');
  await screen.findByText('Написать в поддержку');
  expect(screen.queryByText('Отказаться от специалиста')).toBeNull();
});
