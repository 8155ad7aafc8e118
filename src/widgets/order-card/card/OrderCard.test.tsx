import { act, fireEvent, render, screen } from '@testing-library/react';
import { Suspense, use } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useIsDrawn } from '@core/hooks';
import { ThemeProvider } from '@libs/uikit-rn';
import { OrderCard, type OrderCardProps } from './OrderCard';

const title = 'Уборка квартиры';
const counts = { views: 21, replies: 2, updates: 5 };

const draw = (props: Partial<OrderCardProps> = {}) => {
  const card = (changed: Partial<OrderCardProps>) => (
    <OrderCard title={title} status="Ждём предложений" orderId="1" {...props} {...changed} />
  );
  const { rerender } = render(card({}), { wrapper: ThemeProvider });
  return (changed: Partial<OrderCardProps>) => rerender(card(changed));
};
const press = (element: HTMLElement) =>
  act(async () => {
    fireEvent.keyDown(element, { key: 'Enter' });
    fireEvent.keyUp(element, { key: 'Enter' });
  });
const archive = async () => {
  await press(screen.getByRole('link'));
  await act(async () => fireEvent.click(screen.getByRole('button', { name: 'Убрать' })));
};
const place = () => screen.getByTestId('uiOrderCard');

beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

it.each<[Partial<OrderCardProps>, string, (string | null)[]]>([
  [{}, `Ждём предложений, ${title}`, [null, null]],
  [{ views: 0, replies: 0, updates: 0 }, `Ждём предложений, ${title}`, [null, null]],
  [{ replies: 1 }, `Ждём предложений, ${title}, 1 отклик`, ['0', '1']],
  [counts, `Ждём предложений, ${title}, 5 новых сообщений, 21 просмотр, 2 отклика`, ['21', '2']],
  [{ ...counts, isDraft: true }, `Черновик, ${title}`, [null, null]],
])('a card with %j says "%s"', (props, spoken, shownCounts) => {
  draw(props);
  expect(screen.getByRole('link').getAttribute('aria-label')).toBe(spoken);
  const shown = ['uiCardOrderViews', 'uiCardOrderReplies'].map(
    (id) => screen.queryByTestId(id)?.textContent ?? null,
  );
  expect(shown).toEqual(shownCounts);
});

it('can be pressed while what was put off is still being drawn', () => {
  const never = new Promise<never>(() => {});
  const Unfinished = () => use(never);
  const PutOff = () => useIsDrawn() && <Unfinished />;
  render(
    <ThemeProvider>
      <Suspense>
        <OrderCard title={title} orderId="1" />
        <PutOff />
      </Suspense>
    </ThemeProvider>,
  );
  screen.getByRole('link');
});

it('takes one press in two seconds, and for stars none', async () => {
  const calls: string[] = [];
  const call = (name: string) => () => void calls.push(name);
  draw({
    onPressWorklet: call('on the UI thread'),
    onPress: call('press'),
    isRatingVisible: true,
    onRatingChange: (mark) => calls.push(mark),
  });
  await press(screen.getByLabelText('4 из 5'));
  expect(calls).toEqual(['4']);
  await press(screen.getByRole('link'));
  vi.setSystemTime(Date.now() + 1900);
  await press(screen.getByRole('link'));
  expect(calls).toEqual(['4', 'on the UI thread', 'press']);
  vi.setSystemTime(Date.now() + 200);
  await press(screen.getByRole('link'));
  expect(calls).toHaveLength(5);
});

it('a removed card stays away until its row shows another order', async () => {
  const onArchivePress = vi.fn();
  const show = draw({ isSwipable: true, toArchiveTitle: 'Убрать', onArchivePress });
  await archive();
  expect(onArchivePress).toHaveBeenCalledOnce();
  expect(place().style.display).toBe('none');
  show({ title: 'Новое название' });
  expect(place().style.display).toBe('none');
  show({ orderId: '2' });
  expect(place().style.display).not.toBe('none');
  await archive();
  expect(onArchivePress).toHaveBeenCalledTimes(2);
});
