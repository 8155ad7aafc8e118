// Portraits of fictional people. Odd numbers are women.
import { chance, pick } from '../chance';

type Look = {
  background: [string, string];
  skin: string;
  shade: string;
  hair: string;
  top: string;
  cut: keyof typeof cuts;
  /** Additional details such as glasses. */
  extras?: (keyof typeof extras)[];
};

/** Each inherits the hair colour from the surrounding element. */
const cuts = {
  short:
    '<path d="M18.5 30c-1-12 4-18 12-18s12.5 5 11.5 18c-1-4-2-7-4-8.5-4 1.5-11 1-15-.5-2.5 2-3.5 5-4.5 9Z"/>',
  short2:
    '<path d="M18 31c-2-13 4-19.5 12.5-19.5C39 11.5 44 18 42 31c-.6-4-1.6-6.5-3.2-9-5-3-11-2-16.5.2-2.3 2.2-3.4 5-4.3 8.8Z"/>',
  beard:
    '<path d="M18.5 29c-.5-11 4-16 11.5-16s12 5 11.5 16c-1-3.5-2-6-4-7.5-4 1-11 1-15 0-2 1.5-3 4-4 7.5Z"/><path d="M19.3 33c.3 9 4.7 14 10.7 14s10.4-5 10.7-14c-1.5 3-3 4.5-5 4.7-2-1.4-9.4-1.4-11.4 0-2-.2-3.5-1.7-5-4.7Z"/>',
  long: '<path d="M16 50c-2-8-1-16-.5-22C16.3 17 22 11 30 11s13.7 6 14.5 17c.5 6 1.5 14-.5 22-2.5 2-5 2-7 1l1-22c-5-1-9-3.5-11-7-1.5 4-3.5 6-5 7l1 22c-2 1-4.5 1-7-1Z"/>',
  bun: '<circle cx="30" cy="10.5" r="5.5"/><path d="M18.3 31c-1.3-12 3.7-18 11.7-18s13 6 11.7 18c-1-5-3.7-9-8.7-11.5-6 1-12 4-14.7 11.5Z"/>',
  curly:
    '<path d="M18.500 30.500c-2.500-1-3.500-5-1.500-7.500-1-4 1.500-7 4.500-7 1-3.500 5-5 8.500-4 3.500-1.500 7 0 8 3 3.500.3 5.500 3.500 4.500 7 2.200 2.200 1.500 7-1 8.500-1-4-2-6-4-7.500-4 1.500-11 1.200-15-.3-2 1.500-3.300 4-4 7.800Z"/>',
  bald: '<path d="M19.300 33.500c-2.300-3-2.200-8-.4-11.500 1.300 2.500 1.300 7 .4 11.500ZM40.700 33.500c2.300-3 2.200-8 .4-11.500-1.300 2.500-1.300 7-.4 11.500Z"/>',
  tail: '<path d="M18.300 31c-1.300-12 3.700-18 11.700-18s13 6 11.700 18c-1-5-3.700-9-8.700-11.500-6 1-12 4-14.700 11.500Z"/>',
  curls:
    '<path d="M16 39a5 5 0 0 1-2-8 5.500 5.500 0 0 1 1-9 6 6 0 0 1 6-8 6.500 6.500 0 0 1 9-3 6.500 6.500 0 0 1 9 3 6 6 0 0 1 6 8 5.500 5.500 0 0 1 1 9 5 5 0 0 1-2 8c-2 1.500-4 .5-4.500-1l.3-8c-6-1-12-3-15-7-1.500 4-3 5.500-4.800 6.500l.5 8.500c-.5 1.500-2.500 2.500-4.500 1Z"/>',
  fringe:
    '<path d="M16 50c-2-8-1-16-.5-22C16.300 17 22 11 30 11s13.700 6 14.500 17c.5 6 1.500 14-.5 22-2.500 2-5 2-7 1l2.500-24.500c-5.500 1.800-13.500 1.800-19 0L23 51c-2 1-4.500 1-7-1Z"/>',
  bob: '<path d="M17 40c-2.5-4-2-9-1.5-13C16.5 17 22 11.5 30 11.5S43.5 17 44.5 27c.5 4 1 9-1.5 13-1.5 1-3 1-4.5.5L39 28c-6 0-12-2.5-14-6-1 3-2.5 5-4 6l.5 12.5c-1.5.5-3 .5-4.5-.5Z"/>',
};

/** Long hair is also visible behind the neck. */
const behind: Partial<Record<Look['cut'], string>> = {
  long: '<path d="M17 50C15 20 20 13 30 13s15 7 13 37Z"/>',
  bob: '<path d="M17 40C15 20 20 13 30 13s15 7 13 27Z"/>',
  fringe: '<path d="M17 50C15 20 20 13 30 13s15 7 13 37Z"/>',
  curls: '<path d="M15 40C14 20 20 13 30 13s16 7 15 27Z"/>',
  tail: '<path d="M37 15c10-3 14 6 12 17-1 8-1 13 1 17-8-1-10-9-9-17 .6-7-1-12-4-17Z"/>',
};

const extras = {
  moustache:
    '<path fill="#3a2c26" d="M25 37c1.600-2 4-2 5-.9 1-1.100 3.400-1.100 5 .9-1.600 1-3.500 1.100-5 .6-1.500.5-3.400.4-5-.6Z"/>',
  glasses:
    '<g fill="#fff" fill-opacity=".25" stroke="#2b2328"><circle cx="25.300" cy="30.500" r="3.700"/><circle cx="34.700" cy="30.500" r="3.700"/><path d="M29 30h2"/></g>',
  earrings:
    '<g fill="#e0b04f"><circle cx="19" cy="36.500" r="1.100"/><circle cx="41" cy="36.500" r="1.100"/></g>',
  collar: '<path fill="#fff" fill-opacity=".85" d="m22 52 8 9 8-9 4 2-12 14-12-14Z"/>',
  overalls: '<path fill-opacity=".25" d="M12 57l5-2v14h26V55l5 2v27H12Z"/>',
  scarf: '<path fill="#fff" fill-opacity=".55" d="M19 51c7 6 15 6 22 0l2.500 6c-8 7-19 7-27 0Z"/>',
};

const looks: Look[] = [
  {
    background: ['#cfd8e6', '#93a4bf'],
    skin: '#efc3a2',
    shade: '#dfa783',
    hair: '#4a3426',
    top: '#2f4a6d',
    cut: 'short',
  },
  {
    background: ['#ecd9c8', '#cfa98c'],
    skin: '#f5cfb3',
    shade: '#e6b292',
    hair: '#8a4b2a',
    top: '#f4f1ec',
    cut: 'long',
  },
  {
    background: ['#d4ded1', '#92a88f'],
    skin: '#e7b48f',
    shade: '#d29a73',
    hair: '#8f8b88',
    top: '#55604f',
    cut: 'beard',
  },
  {
    background: ['#e6d7df', '#b798a8'],
    skin: '#f3c7a8',
    shade: '#e0aa87',
    hair: '#2b2226',
    top: '#a63f52',
    cut: 'bun',
  },
  {
    background: ['#d9d8ea', '#9d9cc4'],
    skin: '#e9ba97',
    shade: '#d59f7b',
    hair: '#211d1f',
    top: '#e0a23f',
    cut: 'short2',
  },
  {
    background: ['#f1e3c6', '#d3b784'],
    skin: '#f6d3ba',
    shade: '#e7b899',
    hair: '#d9a75c',
    top: '#3d6a66',
    cut: 'bob',
  },
];

const cutsOf = {
  men: ['short', 'short2', 'beard', 'curly', 'bald'],
  women: ['long', 'bun', 'bob', 'tail', 'curls', 'fringe'],
} as const;
const skins = [
  ['#f6d3ba', '#e7b899'],
  ['#f3c7a8', '#e0aa87'],
  ['#efc3a2', '#dfa783'],
  ['#e7b48f', '#d29a73'],
  ['#d9a37c', '#c48a62'],
] as const;
const hairs = [
  '#211d1f',
  '#2b2226',
  '#4a3426',
  '#6b4428',
  '#8a4b2a',
  '#b98544',
  '#d9a75c',
  '#8f8b88',
  '#cbc6bf',
];
const tops = [
  '#2f4a6d',
  '#f4f1ec',
  '#55604f',
  '#a63f52',
  '#e0a23f',
  '#3d6a66',
  '#6d5a8c',
  '#c86f4a',
  '#3b3f4c',
];

/** The first six have predefined looks. All others are generated. */
function lookOf(number: number): Look {
  const known = looks[number];
  if (known) return known;
  const some = <Item>(items: readonly Item[], about: string) => pick(items, number, about);
  const isWoman = number % 2 === 1;
  const [skin, shade] = some(skins, 'skin');
  const worn = isWoman
    ? (['earrings', 'scarf', 'glasses'] as const)
    : (['moustache', 'overalls', 'glasses', 'collar'] as const);
  return {
    background: some(looks, 'background').background,
    skin,
    shade,
    hair: some(hairs, 'hair'),
    top: some(tops, 'top'),
    cut: some(isWoman ? cutsOf.women : cutsOf.men, 'cut'),
    extras: worn.filter((extra) => chance(number, extra) < 0.3),
  };
}

export function drawFace(number: number): string {
  const { background, skin, shade, hair, top, cut, extras: worn = [] } = lookOf(number);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 80" width="240" height="320">
<linearGradient id="b" x2=".4" y2="1"><stop stop-color="${background[0]}"/><stop offset="1" stop-color="${background[1]}"/></linearGradient>
<rect width="60" height="80" fill="url(#b)"/>
<g fill="${hair}">${behind[cut] ?? ''}</g>
<path d="M0 84c0-19 9-29 21-32h18c12 3 21 13 21 32Z" fill="${top}"/>
<path d="M24 40h12v11.5c0 3.3-2.7 6-6 6s-6-2.7-6-6Z" fill="${shade}"/>
<path d="M19 29c0-8 4.5-13 11-13s11 5 11 13c0 10-5 17.5-11 17.5S19 39 19 29Z" fill="${skin}"/>
<g fill="${hair}">${cuts[cut]}</g>
<g fill="#2b2328"><circle cx="25.6" cy="30.5" r="1.1"/><circle cx="34.4" cy="30.5" r="1.1"/></g>
<g fill="none" stroke-linecap="round">
<path d="M23.8 27.6c1-.7 2.3-.8 3.4-.3M32.8 27.3c1.1-.5 2.4-.4 3.4.3" stroke="#2b2328" stroke-opacity=".55" stroke-width=".8"/>
<path d="M30 31.5c-.6 1.8-.8 3-.2 3.5" stroke="${shade}"/>
<path d="M26.5 38.5c2 2 5 2 7 0" stroke="#8c3f36" stroke-width="1.2"/>
</g>${worn.map((extra) => extras[extra]).join('')}</svg>`;
}
