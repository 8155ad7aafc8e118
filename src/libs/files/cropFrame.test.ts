import { expect, it } from 'vitest';
import { fitFrame, partInFrame } from './cropFrame';

const frame = fitFrame({ width: 1002, height: 1336 }, { width: 300, height: 800 });

it.each([
  ['the middle of a wide photo', { scale: 1, x: 0, y: 0 }, [2000, 1000], [625, 0, 750, 1000]],
  ['its left edge', { scale: 1, x: 250, y: 0 }, [2000, 1000], [0, 0, 750, 1000]],
  ['a tall photo, moved up', { scale: 1, x: 0, y: -50 }, [600, 1200], [0, 300, 600, 800]],
  ['a corner, twice as large', { scale: 2, x: -150, y: -200 }, [600, 800], [300, 400, 300, 400]],
  ['no more pixels than the photo has', { scale: 1, x: -0.4, y: 0.4 }, [601, 801], [0, 0, 601, 801]],
])('keeps %s', (_name, zoom, [width, height], [originX, originY, partWidth, partHeight]) => {
  const part = partInFrame({ width: width!, height: height! }, frame, zoom);
  expect(part).toEqual({ originX, originY, width: partWidth, height: partHeight });
});
