import { expect, it } from 'vitest';
import { placeFilm } from './stage';

it.each([
  ['a phone', 390, 519],
  ['a small phone', 360, 392],
  ['a small phone with large letters', 360, 250],
  ['a wide window', 1280, 600],
  ['a tall one', 390, 1200],
])('shows all objects on %s, as large as they can be', (_name, width, height) => {
  const { scale, left, top } = placeFilm({ width, height });
  const edges = [left, width - (left + 390 * scale), top + 100 * scale, height - (top + 460 * scale)];
  expect(Math.min(...edges)).toBeGreaterThanOrEqual(-1e-9);
  expect(Math.max(390 * scale - width, 424 * scale - height)).toBeCloseTo(0);
});
