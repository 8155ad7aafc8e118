import { expect, it, vi } from 'vitest';
import { getBadgesList, getBadgeTextMaxWidth, getBadgeWidth } from './badgeRow';

const nobody = { badges: [], trustBadges: null, rank: '', reviewsCount: 0 };
const badge = (type: string, text = type) => ({ type, text });

it.each([
  { count: 2, available: 358, width: 175, textMaxWidth: undefined },
  { count: 3, available: 358, width: 114, textMaxWidth: 66 },
  { count: 4, available: 358, width: 83.5, textMaxWidth: 66 },
  { count: 4, available: 296, width: 76, textMaxWidth: 66 },
  { count: 5, available: 1000, width: 76, textMaxWidth: 66 },
])('$count badges in $available points are $width wide', ({ count, available, width, textMaxWidth }) => {
  expect(getBadgeWidth(count, available)).toBeCloseTo(width);
  expect(getBadgeTextMaxWidth(count)).toBe(textMaxWidth);
});

it('names what speaks for a specialist, always in the same order', () => {
  const texts = (specialist: Partial<typeof nobody>) =>
    getBadgesList({ ...nobody, ...specialist }).map(({ text }) => text);
  expect(texts({})).toEqual(['Без рейтинга', 'Нет отзывов']);
  expect([1, 3, 5].map((reviewsCount) => texts({ reviewsCount })[1])).toEqual([
    'Отзыв\nо работе',
    'Отзыва\nо работе',
    'Отзывов\nо работе',
  ]);

  const onRankBadgeClick = vi.fn();
  const list = getBadgesList({
    badges: ['guarantee', 'certification', 'newer', 'contract', 'guarantee', 'unverified']
      .map((type) => badge(type))
      .concat(badge('verified', 'Прежний'), badge('verified', 'Паспорт проверен')),
    trustBadges: [badge('newer'), badge('great', 'Хвалят'), badge('great', 'Ещё раз')],
    rank: '4,9',
    reviewsCount: 128,
    onRankBadgeClick,
  });
  expect(list.map(({ type, text }) => [type, text])).toEqual([
    ['verified', 'Паспорт проверен'],
    ['unverified', 'Паспорт\n не проверен'],
    ['great', 'Хвалят'],
    ['rank', 'Рейтинг велто'],
    ['review', 'Отзывов\nо работе'],
    ['certification', 'Реквизиты проверены'],
    ['guarantee', 'Дает гарантию'],
    ['contract', 'Есть договор'],
    ['guarantee', 'Дает гарантию'],
  ]);
  expect(list.filter(({ onPress }) => onPress).map(({ type }) => type)).toEqual(['rank']);
});
