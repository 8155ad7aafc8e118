import { expect, it } from 'vitest';
import { keptText, roomForTexts } from './collapse';
import { fitImage } from './fitImage';
import { leavesGallery, pageAfterSwipe } from './swipes';
import { atRest, closeUpScale, dragged, settled, zoomedAround } from './zoom';

const size = (width: number, height: number) => ({ width, height });
const frame = size(400, 800);

it.each([
  ['a wide picture to the width', size(2000, 1000), size(400, 200)],
  ['a small one not at all', size(300, 600), size(300, 600)],
  ['a tall one to the height', size(300, 900), size(266.67, 800)],
  ['a tall small one as well', size(100, 300), size(266.67, 800)],
  ['an unknown one to nothing', size(0, 0), size(0, 0)],
])('fits %s', (_name, natural, fitted) => {
  const { width, height } = fitImage(natural, frame);
  expect([width, height]).toEqual([expect.closeTo(fitted.width, 2), expect.closeTo(fitted.height, 2)]);
});

it.each([
  ['one that was pinched too small', { scale: 0.6, x: 30, y: 10 }, atRest],
  ['one that was pinched too large', { scale: 9, x: 0, y: 0 }, { scale: 5, x: 0, y: 0 }],
  ['one within its edges', { scale: 2, x: 150, y: 0 }, { scale: 2, x: 150, y: 0 }],
  ['one beyond them', { scale: 2, x: -999, y: 50 }, { scale: 2, x: -200, y: 0 }],
])('settles %s', (_name, held, rest) => {
  expect(settled(held, size(400, 300), frame)).toEqual(rest);
});

it('zooms around a point, which stays under the fingers or follows them', () => {
  const picture = { scale: 2, x: 20, y: 0 };
  expect(zoomedAround(picture, 4, { x: 20, y: 0 })).toEqual({ scale: 4, x: 20, y: 0 });
  expect(zoomedAround(picture, 4, { x: 100, y: 50 })).toEqual({ scale: 4, x: -60, y: -50 });
  expect(zoomedAround(picture, 2, { x: 100, y: 50 }, { x: 110, y: 45 })).toEqual({ scale: 2, x: 30, y: -5 });
  expect([closeUpScale(size(400, 300), frame), closeUpScale(frame, frame)]).toEqual([
    expect.closeTo(2.67),
    2,
  ]);
});

it.each([
  ['looks around in the picture', 0, -150, { x: -150, beyond: 0 }],
  ['is held back at the edge', 0, -300, { x: -240, beyond: 0 }],
  ['turns the page if it starts at the edge', -200, -100, { x: -200, beyond: -100 }],
  ['moves back from the edge', -200, 100, { x: -100, beyond: 0 }],
])('a drag in a zoomed picture %s', (_name, x, way, moved) => {
  const start = { scale: 2, x, y: 0 };
  expect(dragged(start, { x: way, y: 0 }, size(400, 300), frame)).toEqual({ y: 0, ...moved });
});

it.each([
  ['a long slow swipe', 2, 2.6, 0, 3],
  ['a short slow one', 2, 2.3, 0, 2],
  ['a flick', 2, 2.2, 2, 3],
  ['a flick back', 2, 2.6, -1, 2],
  ['a wild flick, one page only', 2, 2.9, 9, 3],
  ['a swipe past the end', 4, 4.3, 5, 4],
  ['a swipe before the start', 0, -0.3, -5, 0],
])('finds the page after %s', (_name, from, position, velocity, page) => {
  expect(pageAfterSwipe(from, position, velocity, 4)).toBe(page);
});

it.each([
  ['far enough', 200, 0, true],
  ['fast enough', 60, 600, true],
  ['neither', 60, 100, false],
  ['far, but flicked back', 300, -50, false],
])(
  'decides whether a picture that is pulled down leaves the gallery: %s',
  (_name, distance, velocity, leaves) => {
    expect(leavesGallery(distance, velocity, 800)).toBe(leaves);
  },
);

it.each([
  ['waits for the description', { hasDescription: true, hasTags: true, tagsLines: 1 }, null],
  ['waits for the tags', { hasTags: true }, null],
  ['waits for nothing where there is no text', {}, [0, 2]],
  ['hides tags under a long description', { hasDescription: true, descriptionLines: 3 }, [2, -1]],
  ['has more room beside a price', { hasDescription: true, descriptionLines: 3, hasPrice: true }, [0, 1]],
])('a footer %s', (_name, texts, room) => {
  const none = { descriptionLines: 0, tagsLines: 0, hasPrice: false, hasDescription: false, hasTags: false };
  const found = roomForTexts({ ...none, ...texts });
  expect(found && [found.numberOfLinesDescription, found.numberOfLinesTags]).toEqual(room);
});

it('keeps two lines of a long text, the second with room for a link', () => {
  const lines = ['Сантехника ∙ Замена ', 'смесителя ∙ Монтаж ', 'труб'].map((text) => ({ text }));
  expect(keptText(lines)).toBe('Сантехника ∙ Замена смесителя ∙ М');
  expect(keptText(lines.slice(0, 2))).toBeUndefined();
});
