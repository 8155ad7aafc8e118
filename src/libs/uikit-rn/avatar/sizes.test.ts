import { expect, it } from 'vitest';
import { AvatarSizes, type AvatarShape, dotHole, dotPlace, getWidthAndHeightValue } from './sizes';

it('cuts the hole around the online dot', () => {
  expect(dotHole({ size: 'm' })).toEqual({ x: expect.closeTo(56.4), y: expect.closeTo(76.4), radius: 7 });
  for (const size of Object.keys(AvatarSizes) as AvatarShape['size'][])
    for (const circled of size === 'xl' ? [false] : [false, true]) {
      const box = getWidthAndHeightValue({ size, circled });
      const dot = dotPlace({ size, circled });
      const hole = dotHole({ size, circled });
      const dotCentre = box.width - dot.offset - dot.width / 2;
      expect(Math.abs(hole.x - dotCentre), `${size}${circled ? ', round' : ''}`).toBeLessThan(2);
    }
});
