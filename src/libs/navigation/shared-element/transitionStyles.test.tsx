import { makeMutable } from 'react-native-reanimated';
import { expect, it } from 'vitest';
import { TOKENS } from '@libs/uikit-rn/tokens';
import { galleryToImageZoom, imageToGalleryZoom } from './galleryZoom';
import { closesScreen } from './PanGestureScreenWrapper';
import { scaleScreenStyle } from './scaleScreenStyle';
import { matchElements, type TransitionStyle } from './transitions';
import {
  headingSizeStyle,
  moveStyle,
  overlayStyle,
  textStyle,
  typographySizeStyle,
} from './transitionStyles';

/** The result of applying a style to an 80 x 40 element on its way to a 160 x 20 one. */
function look(style: TransitionStyle, position: number) {
  const { transform, ...others } = style({
    position,
    startPositionSize: { x: 10, y: 100, width: 80, height: 40 },
    endPositionSize: { x: 200, y: 300, width: 160, height: 20 },
    insetsTop: 20,
  });
  return { ...others, ...Object.assign({}, ...((transform as object[] | undefined) ?? [])) };
}

const faded = {
  opacityInterpolation: [
    [0, 0.8],
    [1, 0],
  ] as [number[], number[]],
};
const withMargins = { marginHorizontalEnd: 16, marginVerticalEnd: 4 };

it.each<[name: string, TransitionStyle, atStart: object, halfWay: object, atEnd: object]>([
  [
    'moveStyle',
    moveStyle({ insetsTop: 10 }),
    { translateX: 10, translateY: 100 },
    { translateX: 105, translateY: 205 },
    { translateX: 200, translateY: 310 },
  ],
  [
    'overlayStyle',
    overlayStyle({ ...faded, additionalStyle: { width: 1 } }),
    { translateX: 10, translateY: 80, scaleX: 1, scaleY: 1, opacity: 1, width: 1, height: 40 },
    { translateX: 125, translateY: 175, scaleX: 1.5, scaleY: 0.75, opacity: 0.375 },
    { translateX: 240, translateY: 270, scaleX: 2, scaleY: 0.5 },
  ],
  [
    'textStyle',
    textStyle(withMargins),
    { translateX: 10, translateY: 80, width: 80, height: 40, opacity: 1 },
    { translateX: 113, translateY: 182, width: 112, height: 40 },
    { translateX: 216, translateY: 284, width: 144, height: 40, opacity: 1 },
  ],
  [
    'imageToGalleryZoom',
    imageToGalleryZoom({ borderRadius: 12 }),
    { translateX: 10, translateY: 100, width: 80, height: 40, borderRadius: 12 },
    { translateX: 105, translateY: 200, width: 120, height: 30, borderRadius: 6 },
    { translateX: 200, translateY: 300, width: 160, height: 20, borderRadius: 0 },
  ],
  [
    'galleryToImageZoom',
    galleryToImageZoom,
    { translateX: 10, translateY: 100, width: 80, height: 40, borderRadius: 0 },
    { translateX: 200, translateY: 300, width: 160, height: 20, borderRadius: 18 },
    { translateX: 200, translateY: 300, width: 160, height: 20, borderRadius: 18 },
  ],
])('%s takes an element to its other place', (_name, style, ...looks) => {
  expect([0, 0.5, 1].map((position) => look(style, position))).toMatchObject(looks);
});

const { heading, body } = TOKENS.deprecatedFonts;
const dragged = makeMutable(1);
const halved = { fontSize: heading.l.fontSize / 2, lineHeight: heading.l.lineHeight / 2 };

it.each([
  [
    'keeps its size',
    headingSizeStyle({ titleSize: 'l', nextTitleSize: 'm', scaleProgress: dragged }),
    heading.l,
    heading.m,
  ],
  [
    'begins as small as its screen',
    headingSizeStyle({
      titleSize: 'l',
      nextTitleSize: 'm',
      scaleProgress: dragged,
      scaleInterpolation: [undefined, [1, 0.5]],
    }),
    { ...halved, letterSpacing: heading.l.letterSpacing },
    heading.m,
  ],
  ['that rests is not scaled', typographySizeStyle('m', 's'), body.m, body.s],
  [
    'is scaled without its spacing',
    typographySizeStyle('m', 's', dragged),
    { ...body.m, fontSize: body.m.fontSize / 2, lineHeight: body.m.lineHeight / 2 },
    body.s,
  ],
])('a text %s: %#', (_what, style, start, end) => {
  expect([look(style, 0), look(style, 1)]).toEqual([start, end]);
  expect(look(style, 0.5)).toMatchObject({ fontSize: (start.fontSize + end.fontSize) / 2 });
});

it.each([
  [-0.2, 1, 0],
  [0.05, 0.975, TOKENS.radius.xl / 2],
  [1.2, 0.4, TOKENS.radius.xl],
])('shrinks a screen that is dragged by %d of the window', (position, scale, borderRadius) => {
  const { transform, ...style } = scaleScreenStyle({ position });
  expect(transform).toEqual([{ scaleX: expect.closeTo(scale) }, { scaleY: expect.closeTo(scale) }]);
  expect(style).toEqual({ borderRadius });
});

it.each([
  [150, 500, false],
  [150, 502, true],
  [401, 0, true],
])('dragged %d points, and let go at a speed of %d, it closes: %s', (distance, velocity, closes) => {
  expect(closesScreen({ distance, velocity }, 0.5, 800)).toBe(closes);
});

it('matches elements by id, the lowest first', () => {
  const element = (name: string, routeKey: string, id: string, ordinal?: number) => ({
    name,
    getProps: () => ({ routeKey, id, ordinal }),
  });
  const elements = [
    element('card', 'list', 'background'),
    element('hidden card', 'other list', 'background'),
    element('curtain', 'order', 'background'),
    element('pattern', 'order', 'background', 2),
    element('colour', 'order', 'background', 1),
    element('stars', 'order', 'stars'),
  ];
  const [match, ...others] = matchElements(elements, ['stars', 'background'], [['order'], ['tabs', 'list']]);
  expect(match!.leaving.map(({ name }) => name)).toEqual(['colour', 'pattern', 'curtain']);
  expect(match!.arriving.map(({ name }) => name)).toEqual(['card']);
  expect(others).toEqual([]);
});
