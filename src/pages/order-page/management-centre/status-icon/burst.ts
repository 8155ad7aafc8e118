// A ring and six stars that burst apart, as a vector animation.

const frames = 18;
type Step = [frame: number, value: readonly number[]];
const still = (value: number | readonly number[]) => ({ a: 0, k: value });
const linear = { i: { x: [1], y: [1] }, o: { x: [0], y: [0] } };
const moving = (...steps: Step[]) => ({ a: 1, k: steps.map(([t, s]) => ({ t, s, ...linear })) });

const layer = (ind: number, transform: object, shapes: object[]) => ({
  ddd: 0,
  ty: 4,
  ind,
  nm: `${ind}`,
  sr: 1,
  ip: 0,
  op: frames + 1,
  st: 0,
  bm: 0,
  ks: { r: still(0), p: still([24, 24, 0]), a: still([0, 0, 0]), s: still([100, 100, 100]), ...transform },
  shapes,
});
const group = (...items: object[]) => ({ ty: 'gr', nm: 'group', it: [...items, place({})] });
const place = (given: object) => ({
  ty: 'tr',
  p: still([0, 0]),
  a: still([0, 0]),
  s: still([100, 100]),
  r: still(0),
  o: still(100),
  ...given,
});

/** `color` contains red, green and blue, each from 0 to 1. */
export function makeBurst(color: readonly [number, number, number]) {
  const fill = { ty: 'fl', c: still([...color, 1]), o: still(100), r: 1 };
  const fading = moving([0, [100]], [9, [100]], [frames, [0]]);
  const ring = group(
    { ty: 'el', p: still([0, 0]), s: moving([0, [0.4, 0.4]], [9, [0.4, 0.4]], [frames, [45, 45]]) },
    { ty: 'st', c: still([...color, 1]), o: still(100), w: moving([9, [0.1]], [frames, [3]]), lc: 2, lj: 2 },
  );
  const stars = Array.from({ length: 6 }, (_, index) => {
    const angle = (index * Math.PI) / 3;
    const at = (distance: number) => [distance * Math.sin(angle), -distance * Math.cos(angle)];
    const star = {
      ty: 'sr',
      sy: 1,
      d: 1,
      pt: still(4),
      p: moving([0, [0, 0]], [frames, at(17.5)]),
      r: still(0),
      ir: moving([0, [0.1]], [frames, [1.2]]),
      is: still(0),
      or: moving([0, [0.1]], [frames, [3.5]]),
      os: still(0),
    };
    return group(star, fill);
  });
  return {
    v: '5.7.0',
    fr: 30,
    ip: 0,
    op: frames,
    w: 48,
    h: 48,
    nm: 'burst',
    ddd: 0,
    assets: [],
    markers: [],
    layers: [
      layer(1, { o: fading, r: moving([0, [0]], [frames, [40]]) }, stars),
      layer(2, { o: fading }, [ring]),
    ],
  };
}
