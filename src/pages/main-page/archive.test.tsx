import { fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { expect, it } from 'vitest';
import { openScreen } from '../../../tests/openScreen';
import { holdAnswers } from '../../../tests/withStand';
import { useMainScreenQuery } from './mainBlocksQuery';
import { selectMainScreenList } from './mainScreenList';
import { useArchiveOrder } from './useArchiveOrder';
import { useDeleteDraft } from './useDeleteDraft';

function Card({ id }: { id: string }) {
  const archive = useArchiveOrder();
  return <Text onPress={() => archive(id)}>{id}</Text>;
}

function Draft({ id }: { id: string }) {
  const [isBack, setIsBack] = useState(false);
  const drop = useDeleteDraft(() => setIsBack(true));
  return <Text onPress={() => drop({ sessionId: id, pserviceId: null })}>{isBack ? 'Снова здесь' : id}</Text>;
}

function Cards() {
  const { data } = useMainScreenQuery({ select: selectMainScreenList });
  return data?.map((item) => {
    if ('order' in item && item.order) return <Card key={item.order._id} id={item.order._id} />;
    return 'sessionId' in item && item.sessionId ? <Draft key="draft" id={item.sessionId} /> : null;
  });
}

const card = (id: string) => screen.queryByText(id);
const put = async (id: string) => fireEvent.click(await screen.findByText(id));

it('undoes each of two archivings in a row, though their cards are gone', async () => {
  const { world } = openScreen(Cards);
  const [order] = world.orders;
  for (let round = 0; round < 2; round++) {
    await put('812');
    await waitFor(() => expect(card('812')).toBeNull());
    fireEvent.click(await screen.findByText('Отменить'));
    await waitFor(() => expect(card('812')).not.toBeNull());
    expect(order!.isArchived).toBe(false);
    await waitFor(() => expect(screen.queryByText('Отменить')).toBeNull());
  }
});

it.each(['fails', 'is refused'])('brings a card back whose archiving %s', async (how) => {
  const { stand, world } = openScreen(Cards);
  await screen.findByText('812');
  if (how === 'fails') stand.fault({ operation: 'AddOrderToArchive', kind: 'status', status: 503 });
  else world.orders.find(({ id }) => id === '812')!.status = 20; // a specialist was chosen on another device
  const answer = holdAnswers();
  await put('812');
  await waitFor(() => expect(card('812')).toBeNull());
  answer();
  await screen.findByText('Не удалось отправить заказ в архив');
  await waitFor(() => expect(card('812')).not.toBeNull());
});

it('archives an order and undoes it although both answers are lost', async () => {
  const { stand, world } = openScreen(Cards);
  stand.fault({ operation: 'AddOrderToArchive', kind: 'lostReply' });
  stand.fault({ operation: 'RemoveOrderFromArchive', kind: 'lostReply' });
  await put('812');
  fireEvent.click(await screen.findByText('Отменить'));
  await waitFor(() => expect(card('812')).not.toBeNull());
  expect(world.orders[0]!.isArchived).toBe(false);
  expect(screen.queryByText(/^Не удалось/)).toBeNull();
});

it('does not show an order again that was archived while another one was coming back', async () => {
  const { stand } = openScreen(Cards);
  await put('812');
  stand.fault({ operation: 'MainVoverOOrders', kind: 'late', ms: 300 });
  fireEvent.click(await screen.findByText('Отменить'));
  const asked = () => stand.received.requests.map(({ operation }) => operation);
  await waitFor(() => expect(asked()).toContain('MainVoverOOrders'));
  await put('798');
  await waitFor(() => expect(card('812')).not.toBeNull());
  expect(card('798')).toBeNull();
});

it('brings a card back although the orders alone can not be fetched', async () => {
  openScreen(Cards, { faults: [{ operation: 'MainVoverOOrders', kind: 'status', status: 503 }] });
  await put('812');
  fireEvent.click(await screen.findByText('Отменить'));
  await waitFor(() => expect(card('812')).not.toBeNull());
});

it('throws a draft away, or brings it back', async () => {
  const { stand, world } = openScreen(Cards);
  stand.fault({ operation: 'SetSessionHideForMobileAppBlocks', kind: 'status', status: 503 });
  await put('draft-cleaning');
  await put('Снова здесь');
  await screen.findByText('Черновик удалён');
  await waitFor(() => expect(card('draft-cleaning')).toBeNull());
  expect(world.wizardSessions[0]!.isHidden).toBe(true);
});
