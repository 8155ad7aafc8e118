import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { beforeEach, expect, it, vi } from 'vitest';
import { logger } from '@core/logger';
import { useLogout } from '@entities/client';
import { getReviewAuthLinkPayload, useReviewByHash } from '@entities/review';
import { takePlaceToReturnTo } from '@features/auth';
import * as files from '@libs/files';
import { type ParamsOf, SCREENS } from '@libs/navigation';
import { monitoring } from '@platform/monitoring';
import type { Fault } from '../../../stand/faults';
import { reviewLinkOf } from '../../../stand/order/orders';
import type { Review } from '../../../stand/review/reviews';
import { openScreen } from '../../../tests/openScreen';
import { untilNextTap } from '../../../tests/taps';
import { ReviewScreen } from './ReviewScreen';

const { EMPTY } = SCREENS.ROOT;
const { REVIEW } = SCREENS.ORDER;

const logged = vi.fn();
beforeEach(() => {
  vi.spyOn(logger, 'error').mockImplementation(logged.mockReset());
});

type Opening = Partial<ParamsOf<typeof REVIEW>> & {
  /** 640 has a review. */
  order?: '798' | '640';
  written?: Partial<Review>;
  faults?: Fault[];
};

function openReview({ order: id = '798', written, faults = [], ...params }: Opening = {}) {
  const sent = vi.spyOn(monitoring, 'event').mock.calls; // receives every analytics event
  let signOut = async () => {};
  function Below() {
    const logout = useLogout(() => {});
    useEffect(() => {
      signOut = logout;
    }, [logout]);
    return null;
  }
  const opened = openScreen(Below, {
    faults,
    others: (Stack) => <Stack.Screen name={REVIEW} getComponent={() => ReviewScreen} />,
  });
  const { navigation, stand, world } = opened;
  const order = world.orders.find((each) => each.id === id)!;
  const review = () => world.reviews.find(({ orderId }) => orderId === id);
  if (written) Object.assign(review()!, written);
  act(() => navigation.navigate(REVIEW, { url: reviewLinkOf(order)!, ...params }));
  return {
    ...opened,
    order,
    review,
    signOut: () => act(() => signOut()),
    eventsOf: () => sent.filter(([name]) => name.startsWith('send_review')),
    requestsOf: (name: string) => stand.received.requests.filter(({ operation }) => operation === name),
  };
}

const field = (name: RegExp) => screen.findByRole<HTMLTextAreaElement>('textbox', { name });
const textField = () => field(/специалист/i);
const priceField = () => field(/^Сколько стоила услуга/);
const write = (input: HTMLElement, value: string) => fireEvent.change(input, { target: { value } });
const ready = () => screen.findByRole('button', { name: 'Готово' });
async function send() {
  const button = await ready();
  await waitFor(() => expect(button.getAttribute('aria-disabled')).not.toBe('true'));
  fireEvent.click(button);
}
async function press(name: string) {
  fireEvent.click(await screen.findByRole('button', { name }));
}
async function rate(star: string) {
  const target = await screen.findByLabelText(star);
  await act(async () => {
    fireEvent.keyDown(target, { key: 'Enter' });
    fireEvent.keyUp(target, { key: 'Enter' });
  });
}

it('asks for a mark, then for words, and goes when the review is sent', async () => {
  const { eventsOf, openNames, order, review } = openReview({ fromSection: 'nazn_prep' });
  await screen.findByText('Сергей Павлович');
  expect(screen.queryByRole('textbox')).toBeNull();
  await rate('5 из 5');
  await press('Поставить пять с плюсом');
  await screen.findByText(/^Хотите похвалить специалиста/);

  await send();
  await screen.findByText('Напишите хотя бы пару слов');
  write(await textField(), ' ');
  expect(screen.queryByText('Напишите хотя бы пару слов')).toBeNull();
  await untilNextTap();
  await send();
  await screen.findByText('Опубликуем ваш отзыв сразу после проверки');
  expect(openNames()).toEqual([EMPTY]);
  expect(review()).toMatchObject({ mark: '5+', text: ' ', price: null });
  expect(order.status).toBe(60);

  const fields = {
    from_section: 'nazn_prep',
    from_platform: 'web',
    prep_id: order.appointedId,
    order_id: order.id,
  };
  expect(eventsOf()).toEqual([
    ['send_review_clicked', { ...fields, review_mark: 6 }],
    ['send_review_error', fields],
    ['send_review_clicked', { ...fields, review_mark: 6 }],
    ['send_review_success', { ...fields, review_mark: 6, review_id: Number(review()!.id) }],
  ]);
});

it('lets nobody write before it is known what would be replaced', async () => {
  openReview({ order: '640', rating: '4', faults: [{ operation: 'ReviewByHash', kind: 'hang' }] });
  expect([(await textField()).readOnly, (await priceField()).readOnly]).toEqual([true, true]);
  const buttons = ['Добавить фото', 'Готово'].map((name) => screen.getByRole('button', { name }));
  expect(buttons.map((button) => button.getAttribute('aria-disabled'))).toEqual(['true', 'true']);
});

it('changes a review as it is on the server, and keeps what was typed when that was too often', async () => {
  const now = Date.now();
  const { openNames, queryClient, review } = openReview({
    order: '640',
    rating: '4',
    written: { text: 'Было чисто', price: 2500, sentAt: [now, now, now] },
  });
  await waitFor(async () => expect((await textField()).value).toBe('Было чисто'));
  write(await priceField(), '3 000 руб');
  review()!.text = 'Чисто'; // on another device, before the customer comes back to this one
  await act(() => queryClient.refetchQueries());
  await send();
  await screen.findByText(/^Вы слишком часто редактировали отзыв/);
  expect([review()!.price, (await priceField()).value]).toEqual([2500, '3000']);

  review()!.sentAt = [];
  await untilNextTap();
  await send();
  await waitFor(() => expect(openNames()).toEqual([EMPTY]));
  expect(review()).toMatchObject({ mark: '4', text: 'Было чисто', price: 3000 });
});

it('keeps a review that could not be sent, and sends it at the second try', async () => {
  const { openNames, requestsOf, review, stand } = openReview({ rating: '5' });
  stand.fault({ operation: 'CreateReview', kind: 'status' });
  await isOpen();
  write(await textField(), 'Хорошо');
  await send();
  await waitFor(() => expect(requestsOf('CreateReview')).toHaveLength(1));
  await untilNextTap();
  await send();
  await waitFor(() => expect(openNames()).toEqual([EMPTY]));
  expect(review()).toMatchObject({ text: 'Хорошо' });
});

it('gives back a review that could not be sent because the session had ended', async () => {
  const { navigation, queryClient, review, signOut, stand } = openReview({ order: '640' });
  await isOpen();
  write(await textField(), 'Чисто');
  write(await priceField(), '3000');
  await rate('4 из 5');
  stand.fault({ operation: 'CreateReview', kind: 'status', status: 401 });
  await send();
  await signOut();
  await act(() => queryClient.refetchQueries()); // the customer signs in again
  const { name, params } = takePlaceToReturnTo('42')!;
  act(() => navigation.resetRoot({ index: 1, routes: [{ name: EMPTY }, { name, params }] }));
  expect((await textField()).value).toBe('Чисто');
  await send();
  await waitFor(() => expect(review()).toMatchObject({ mark: '4', text: 'Чисто', price: 3000 }));
  await signOut();
  expect(takePlaceToReturnTo('42')).toBeUndefined();
});

it('gives back no review that was sent although the session had ended', async () => {
  const { signOut, stand } = openReview({ rating: '5' });
  stand.fault({ operation: 'CreateReview', kind: 'late', ms: 300 });
  await isOpen();
  write(await textField(), 'Хорошо');
  await send();
  await signOut();
  await screen.findByText('Опубликуем ваш отзыв сразу после проверки');
  expect(takePlaceToReturnTo('42')).toBeUndefined();
});

it('sends a review also if the customer leaves meanwhile, and closes nothing else then', async () => {
  const { navigation, openNames, stand } = openReview({ rating: '5' });
  stand.fault({ operation: 'CreateReview', kind: 'slow', ms: 300 });
  await isOpen();
  write(await textField(), 'Хорошо');
  await send();
  act(() => navigation.goBack());
  act(() => navigation.navigate(REVIEW, { url: '' }));
  await screen.findByText('Опубликуем ваш отзыв сразу после проверки');
  expect(openNames()).toEqual([EMPTY, REVIEW]);
});

it.each([
  ['1 500', '1500'],
  ['9'.repeat(16), ''],
  ['нет', ''],
])('reads the price %s as "%s"', async (typed, shown) => {
  openReview({ order: '640', written: { price: 20 } });
  await waitFor(async () => expect((await priceField()).value).toBe('20'));
  write(await priceField(), typed);
  expect((await priceField()).value).toBe(shown);
});

let pick: (...names: string[]) => void;
beforeEach(() => {
  // Without a layout, its sheet never closes.
  vi.spyOn(files, 'FilePickerScreen').mockImplementation(({ onSelected }) => {
    pick = (...names) =>
      act(() =>
        onSelected(names.map((name) => ({ name, uri: `data:,${name}`, size: 1, mimeType: 'image/png' }))),
      );
    return <></>;
  });
});
const isOpen = async () => {
  const button = await screen.findByRole('button', { name: 'Добавить фото' });
  await waitFor(() => expect(button.getAttribute('aria-disabled')).not.toBe('true'));
};
const tiles = () => screen.queryAllByLabelText('Фото').length;
const loading = () => screen.queryAllByLabelText('Файл загружается').length;

it('keeps every photo, also when others are picked and removed meanwhile', async () => {
  const { requestsOf, review, stand } = openReview({ rating: '5' });
  await isOpen();
  pick('1', '2');
  await waitFor(() => expect(tiles()).toBe(2));

  stand.fault({ operation: 'UploadOrderFile', kind: 'slow', ms: 200, times: 3 });
  pick('3', '4', '5');
  fireEvent.click(screen.getAllByLabelText('Убрать файл')[0]!);
  pick('6');
  expect((await ready()).getAttribute('aria-disabled')).toBe('true');
  await waitFor(() => expect(tiles()).toBe(5));

  write(await textField(), 'Хорошо');
  await send();
  await waitFor(() => expect(review()?.files).toHaveLength(5));
  expect(requestsOf('UploadOrderFile')).toHaveLength(6);
});

it('sends a review without a photo that hangs once the customer has removed it', async () => {
  const { review, stand } = openReview({ rating: '5' });
  stand.fault({ operation: 'UploadOrderFile', kind: 'hang' });
  await isOpen();
  pick('1', '2');
  await waitFor(() => expect([tiles(), loading()]).toEqual([1, 1]));
  fireEvent.click(screen.getAllByLabelText('Убрать файл')[0]!);
  write(await textField(), 'Хорошо');
  await send();
  await waitFor(() => expect(review()?.files).toMatchObject([{ path: expect.stringContaining('2') }]));
});

it('keeps photos without an address and a price without a currency when the text is changed', async () => {
  const photos = ['1', '2', '3'].map((id) => ({ id, path: `/files/${id}` }));
  const written = { files: photos, price: 2500 };
  const { navigation, order, review, world } = openReview({ order: '640', url: '', written });
  world.uploads.push(...photos);
  const ask = fetch;
  vi.stubGlobal('fetch', async (...request: Parameters<typeof fetch>) => {
    const answer = await (await ask(...request)).text();
    return new Response(answer.replaceAll(/"(urlPreview|urlOriginal|symbol)":"[^"]*"/g, '"$1":null'));
  });
  act(() => navigation.setParams({ url: reviewLinkOf(order)! }));
  await waitFor(() => expect(tiles()).toBe(3));
  fireEvent.click(screen.getAllByLabelText('Убрать файл')[0]!);
  write(await textField(), 'Чисто');
  await send();
  await waitFor(() => expect(review()!.text).toBe('Чисто'));
  expect(review()).toMatchObject({ files: photos.slice(1), price: 2500 });
});

it('leaves out a photo that fails, and those for which there is no room', async () => {
  const { requestsOf, stand } = openReview({ rating: '5' });
  stand.fault({ operation: 'UploadOrderFile', kind: 'graphqlError' });
  await isOpen();
  pick('1', '2', '3');
  await screen.findByText('Произошла ошибка загрузки фото');
  await waitFor(() => expect(tiles()).toBe(2));
  expect(logged.mock.calls.map(([, message]) => message)).toContain('Failed to load photo');

  pick('4', '5', '6', '7', '8', '9', '10', '11', '12');
  await screen.findByText(/^Максимальное количество файлов/);
  await waitFor(() => expect([tiles(), loading()]).toEqual([10, 0]));
  pick('13');
  await screen.findByText(/^Максимальное количество файлов/);
  expect([tiles(), loading(), requestsOf('UploadOrderFile').length]).toEqual([10, 0, 11]);
});

it('says so if the link is bad or refused', async () => {
  const { navigation, order } = openReview({ url: '/profile/1001/reviews/add/?o=0' });
  expect(await screen.findAllByText('Не удалось найти заказ для оставления отзыва')).toHaveLength(2);

  const link = reviewLinkOf(order)!;
  act(() => navigation.setParams({ url: link.replace('hsh=', 'hsh=0') }));
  await screen.findByText(/^Похоже, вы не работали/);
  expect(JSON.stringify(logged.mock.calls)).not.toContain(order.hash);
});

it('offers a new try if the server did not answer', async () => {
  const { review } = openReview({
    faults: ['ReviewByHash', 'SimpleProfile'].map((operation) => ({
      operation,
      kind: 'status',
      status: 500,
    })),
  });
  await press('Попробовать еще раз');
  await screen.findByText('Оцените работу специалиста');
  await rate('4 из 5');
  write(await textField(), 'Опоздал');
  await send();
  await waitFor(() => expect(review()).toMatchObject({ mark: '4', text: 'Опоздал' }));
});

it('does not take a review that it knows from before for the one that the server has', async () => {
  const { navigation, order, queryClient, stand } = openReview({ url: '' });
  const url = reviewLinkOf(order)!;
  const { hash, orderId, profileId } = getReviewAuthLinkPayload(url)!;
  const queryKey = useReviewByHash.getKey({ hash, orderId, profileId });
  queryClient.setQueryData(queryKey, { reviewByHash: null }, { updatedAt: 1 });
  stand.fault({ operation: 'ReviewByHash', kind: 'status', status: 500 });
  act(() => navigation.setParams({ url, rating: '5' }));
  await press('Попробовать еще раз');
  await isOpen();
});
