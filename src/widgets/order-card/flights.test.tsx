import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { makeMutable } from 'react-native-reanimated';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { TransitionStyle } from '@libs/navigation';
import { ScreenTransitionContext } from '@libs/navigation/shared-element/screenTransition';
import { TOKENS } from '@libs/uikit-rn';
import {
  orderCardResizeStyle,
  useOrderCardIndicatorsSharedStyle,
  useOrderCardTitleContainerSharedStyle,
  useOrderCardTitleSharedStyle,
  useOrderScreenStatusDisappearance,
  useOrderScreenTitleDisappearance,
  useSharedAppearanceAnimation,
  useSharedDisappearanceStyle,
} from './flights';
import { getOrderSharedId } from './sharedIds';
import { useOrderCardTitleHeading, useOrderCardTitleWidth } from './titleHeading';

const resizeWindow = () => act(() => void window.dispatchEvent(new Event('resize')));
beforeEach(() => {
  vi.spyOn(document.documentElement, 'clientWidth', 'get').mockReturnValue(390);
  resizeWindow();
});
afterEach(() => {
  vi.restoreAllMocks();
  resizeWindow();
});

const dragged = makeMutable(0);
const gesture = { isOpened: makeMutable(true), value: makeMutable(0), progress: dragged };
const onOrder = ({ children }: { children: ReactNode }) => (
  <ScreenTransitionContext value={{ routeKey: 'order', isComplete: true, isClosing: true, gesture }}>
    {children}
  </ScreenTransitionContext>
);
const styleOf = (useStyle: () => TransitionStyle) =>
  renderHook(useStyle, { wrapper: onOrder }).result.current;

/** Moves from a 100 x 40 place to a 50 x 20 one, in a window 390 points wide. */
function look(style: TransitionStyle, position: number) {
  const { transform, ...others } = style({
    position,
    startPositionSize: { x: 20, y: 100, width: 100, height: 40 },
    endPositionSize: { x: 40, y: 500, width: 50, height: 20 },
    insetsTop: 0,
  });
  return { ...others, ...Object.assign({}, ...((transform as object[] | undefined) ?? [])) };
}

type Look = { x: number; y: number } & Record<string, number>;
const near = ({ x, y, ...others }: Look) =>
  Object.fromEntries(
    Object.entries({ translateX: x, translateY: y, ...others }).map(([key, value]) => [
      key,
      expect.closeTo(value),
    ]),
  );

it.each<[name: string, drag: number, () => TransitionStyle, atStart: Look, halfWay: Look, atEnd: Look]>([
  [
    'a text that appears',
    0,
    useSharedAppearanceAnimation,
    { x: 20, y: 100 + 400 / 21, width: 50, opacity: 0 },
    { x: 30, y: 100 + (400 * 11) / 21, width: 50, opacity: 0.5 },
    { x: 40, y: 500, width: 50, opacity: 1 },
  ],
  [
    'a text that disappears',
    0,
    useSharedDisappearanceStyle,
    { x: 20, y: 100, width: 100, opacity: 1 },
    { x: 30, y: 300, width: 100, opacity: 0.5 },
    { x: 40, y: 500, width: 100, opacity: 0 },
  ],
  [
    'the title of a screen at rest',
    0,
    () => useOrderScreenTitleDisappearance('order'),
    { x: 20, y: 100, width: 100, scale: 1, opacity: 1 },
    { x: 30, y: 100 + 400 / 2.1, width: 100, scale: 1, opacity: 0.5 },
    { x: 40, y: 100 + 400 / 1.05, width: 100, scale: 1, opacity: 0 },
  ],
  [
    'the title of a screen that is dragged too far',
    1.4,
    () => useOrderScreenTitleDisappearance('order'),
    { x: -30, y: 80, width: 200, scale: 0.5, opacity: 1 },
    { x: -20, y: 80 + 420 / 2.1, width: 200, scale: 0.5, opacity: 0.5 },
    { x: -10, y: 80 + 420 / 1.05, width: 200, scale: 0.5, opacity: 0 },
  ],
  [
    'the status of a dragged screen',
    1,
    () => useOrderScreenStatusDisappearance('order'),
    { x: 20 - 97.5, y: 100, scale: 0.5, opacity: 1 },
    { x: 30 - 97.5, y: 300, scale: 0.5, opacity: 0.5 },
    { x: 40 - 97.5, y: 500, scale: 0.5, opacity: 0 },
  ],
  [
    'views and replies',
    0,
    useOrderCardIndicatorsSharedStyle,
    { x: 20, y: 100, opacity: 0 },
    { x: 30, y: 300, opacity: 0.5 },
    { x: 40, y: 500, opacity: 1 },
  ],
  [
    'the box of the title',
    1.2,
    () => useOrderCardTitleContainerSharedStyle('order'),
    { x: 20, y: 100, width: 44, height: 19.2 },
    { x: 30, y: 300, width: 47, height: 21.6 },
    { x: 40, y: 500, width: 50, height: 24 },
  ],
  [
    'the background',
    0,
    () => orderCardResizeStyle({ additionalStyle: { borderRadius: 28 } }),
    { x: 20, y: 100, width: 100, height: 40, borderRadius: 28 },
    { x: 30, y: 300, width: 75, height: 30, borderRadius: 28 },
    { x: 40, y: 500, width: 50, height: 20, borderRadius: 28 },
  ],
])('takes %s along', (_name, drag, useStyle, ...looks) => {
  dragged.set(drag);
  const style = styleOf(useStyle);
  expect([0, 0.5, 1].map((position) => look(style, position))).toMatchObject(looks.map(near));
});

it("the title's letters begin as small as the screen", () => {
  dragged.set(1);
  const card = { title: 'Уборка', initialSize: 'l', routeKey: 'order' } as const;
  const { heading } = TOKENS.deprecatedFonts;
  const style = styleOf(() => useOrderCardTitleSharedStyle(card));
  expect(look(style, 0).fontSize).toBe(heading.l.fontSize / 2);
  expect(look(style, 1)).toEqual(heading.m);
});

it.each([
  [undefined, undefined, 390 - 72],
  [0, 0, 390 - 72],
  [0, 3, 390 - 142],
])('with %s views and %s replies a title is %d wide', (viewsCount, repliesCount, width) => {
  expect(renderHook(() => useOrderCardTitleWidth({ viewsCount, repliesCount })).result.current).toBe(width);
});

it('a title makes room for counts of many digits', () => {
  const linesBeside = (viewsCount: number) =>
    renderHook(() => useOrderCardTitleHeading({ title: 'Заменить люстру на кухне', viewsCount })).result
      .current;
  expect(linesBeside(4)).toEqual({ size: 'm', numberOfLines: 2 });
  expect(linesBeside(12_345)).not.toEqual(linesBeside(4));
});

it.each([
  [undefined, 0],
  [null, 0],
  ['', 0],
  [0, 0],
  [42, 42],
  ['a7', 'a7'],
])('names the card of order %s', (id, name) => {
  expect(getOrderSharedId(id)).toBe(`orderCard-${name}`);
});
