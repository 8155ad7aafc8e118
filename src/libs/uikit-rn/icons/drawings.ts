// Icons missing from the public icon set. Symbols inside filled shapes are cut out, so that they work on any
// background.
import { __iconData as CircleQuestionMark } from 'lucide-react-native/icons/circle-question-mark';
import { TOKENS } from '../tokens';
import type { Drawing } from './icon';

const { colors } = TOKENS;

const fill = (d: string, color = 'currentColor'): Drawing['node'][number] => [
  'path',
  { key: d, d, fill: color, fillRule: 'evenodd', stroke: 'none' },
];
const line = (d: string, stroke: string, strokeWidth: number): Drawing['node'][number] => [
  'path',
  { key: d, d, fill: 'none', stroke, strokeWidth },
];

const disc = 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20Z';
export const ErrorInDisc: Drawing = {
  node: [
    fill(`${disc}M11 7.5a1 1 0 0 1 2 0v5a1 1 0 0 1-2 0ZM12 15a1.25 1.25 0 1 0 0 2.5 1.25 1.25 0 0 0 0-2.5Z`),
  ],
};
export const CrossInDisc: Drawing = {
  node: [
    fill(
      `${disc}M12 10.586l2.293-2.293a1 1 0 0 1 1.414 1.414L13.414 12l2.293 2.293a1 1 0 0 1-1.414 1.414L12 13.414l-2.293 2.293a1 1 0 0 1-1.414-1.414L10.586 12 8.293 9.707a1 1 0 0 1 1.414-1.414Z`,
    ),
  ],
};
export const PersonFilled: Drawing = {
  node: [
    fill(
      'M12 2.5a5 5 0 1 0 0 10 5 5 0 0 0 0-10ZM3 20.7c0-4.3 4-6.7 9-6.7s9 2.4 9 6.7c0 .7-.5 1.3-1.200 1.3H4.200c-.7 0-1.200-.6-1.200-1.3Z',
    ),
  ],
};
export const ClosedLock: Drawing = {
  node: [
    fill(
      'M5 10h1.5V7.5a5.5 5.5 0 0 1 11 0V10H19a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2ZM8.5 10h7V7.5a3.5 3.5 0 0 0-7 0Z',
    ),
  ],
};
export const WrittenPage: Drawing = {
  node: [
    fill(
      'M6 22a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2h7.2a2 2 0 0 1 1.4.6l4.8 4.8a2 2 0 0 1 .6 1.4V20a2 2 0 0 1-2 2ZM8.5 11a1 1 0 0 0 0 2h7a1 1 0 0 0 0-2ZM8.5 15.5a1 1 0 0 0 0 2h4a1 1 0 0 0 0-2Z',
    ),
  ],
};
export const ClosedEyeFilled: Drawing = {
  node: [
    fill('M2.5 9C7 14 17 14 21.5 9 20.5 14.5 16.5 16.5 12 16.5S3.5 14.5 2.5 9Z'),
    line('m5 14-1.7 2M9 16.5 8.3 19M15 16.5l.7 2.5M19 14l1.7 2M2.5 9C7 14 17 14 21.5 9', 'currentColor', 2),
  ],
};

const seal = fill(
  'M12 .9l2.85 2.1 3.45-.15.9 3.45 3 1.95-1.2 3.3 1.2 3.3-3 1.95-.9 3.45-3.45-.15L12 22.5l-2.85-2.25-3.45.15-.9-3.45-3-1.95 1.2-3.3-1.2-3.3 3-1.95.9-3.45 3.45.15L12 .9Z',
);
export const VerifiedSeal: Drawing = { node: [seal, line('m8 12 2.8 2.8 5.3-5.5', colors.g100, 2.4)] };
export const UnverifiedSeal: Drawing = { node: [seal, line('M8 12h8', colors.g100, 2.4)] };

/** The leaves in the logo, in a 38 x 38 box. */
export const leaves =
  'M17.5 35.5C7.6 32.8 1.6 25 1.5 13.8c10.4 1 16.3 8.8 16 21.7ZM19.6 35.6c-1.7-16.9 4.2-28.7 16.9-33.1 2.6 15.5-3.6 28.2-16.9 33.1Z';
/** The product's own symbol: a tick shaped like a sprout. */
export const SproutInDisc: Drawing = {
  node: [
    fill(
      `${disc}M11.96 17.2C8.59 16.28 6.55 13.63 6.52 9.82c3.54.34 5.54 2.99 5.44 7.38ZM12.67 17.23c-.58-5.74 1.43-9.75 5.75-11.25.88 5.27-1.23 9.58-5.75 11.25Z`,
    ),
  ],
};

/** Rotates while something is loading. */
export const Ring: Drawing = {
  node: [
    ['circle', { key: 'ring', cx: 12, cy: 12, r: 9.5, strokeOpacity: 0.35, strokeWidth: 3 }],
    line('M12 2.5A9.5 9.5 0 0 1 21.5 12', 'currentColor', 3),
  ],
};

export const HelpWithDot: Drawing = {
  node: [
    ...CircleQuestionMark.node,
    ['circle', { key: 'dot', cx: 19.5, cy: 4.5, r: 4, fill: colors.error300, stroke: 'none' }],
  ],
};

const star =
  'M11.3 3.2Q12 1.9 12.7 3.2L15.1 8Q15.3 8.4 15.7 8.4L21 9.3Q22.5 9.5 21.4 10.5L17.6 14.3Q17.3 14.6 17.4 15.1L18.2 20.4Q18.5 21.8 17.2 21.1L12.4 18.7Q12 18.5 11.6 18.7L6.8 21.1Q5.5 21.8 5.8 20.4L6.6 15.1Q6.7 14.6 6.4 14.3L2.6 10.5Q1.5 9.5 3 9.3L8.3 8.4Q8.7 8.4 8.9 8Z';
/** Has no outline, so that it can be drawn in a translucent colour. */
export const RateStar: Drawing = { node: [fill(star)] };
/** Shown next to the fifth star of "5+", in the colour of all five. */
export const AmberStar: Drawing = { node: [fill(star, 'rgba(255, 184, 0, 1)')] };

// Logos of other companies, in their own colours.

export const Apple: Drawing = {
  node: [
    fill(
      'M12 7.3c1.3 0 2.3-1 4.2-1 1.5 0 2.9.8 3.8 2-3.3 2-2.7 6.2.7 7.5-.9 2.7-2.6 5.2-4.4 5.2-1.6 0-2-.9-4.3-.9s-2.7.9-4.2.9C5.3 21 3 16.5 3 12.7 3 8.7 5.5 6.3 8 6.3c1.7 0 2.7 1 4 1ZM11.9 5.6c0-2.1 1.6-3.8 3.7-4 .2 2.2-1.6 4-3.7 4Z',
    ),
  ],
};
export const Google: Drawing = {
  node: (
    [
      ['M5.3 7.81A7.9 7.9 0 0 1 17.29 6.13', '#ea4335'],
      ['M5.3 16.19A7.9 7.9 0 0 1 5.3 7.81', '#fbbc05'],
      ['M17.29 17.87A7.9 7.9 0 0 1 5.3 16.19', '#34a853'],
      ['M12.2 12H19.9A7.9 7.9 0 0 1 17.29 17.87', '#4285f4'],
    ] as const
  ).map(([d, color]) => ['path', { key: d, d, stroke: color, strokeWidth: 3.6, strokeLinecap: 'butt' }]),
};
export const Vk: Drawing = {
  node: [
    fill('M8 2h8a6 6 0 0 1 6 6v8a6 6 0 0 1-6 6H8a6 6 0 0 1-6-6V8a6 6 0 0 1 6-6Z', '#0077ff'),
    line('M5.5 8.5 8.7 15.5 11.9 8.5M14.5 8.5v7M18.6 8.5 14.8 12l3.9 3.5', colors.g100, 2),
  ],
};
/** The metro symbol. */
export const Metro: Drawing = {
  node: [
    fill(
      'M2 18v-1.8h1.2L8.2 5 12 12 15.8 5l5 11.2H22V18h-6.2v-1.8h1.1L15.3 11.5 12 17.5 8.7 11.5 7.1 16.2h1.1V18Z',
    ),
  ],
};
export const FlagRus: Drawing = {
  node: [
    fill('M2 9V7a3 3 0 0 1 3-3h14a3 3 0 0 1 3 3v2Z', colors.g100),
    fill('M2 9h20v6H2Z', '#2f55c8'),
    fill('M2 15h20v2a3 3 0 0 1-3 3H5a3 3 0 0 1-3-3Z', '#d33a32'),
    line(
      'M5 4.25h14A2.75 2.75 0 0 1 21.75 7v10A2.75 2.75 0 0 1 19 19.75H5A2.75 2.75 0 0 1 2.25 17V7A2.75 2.75 0 0 1 5 4.25Z',
      'rgba(21, 22, 30, 0.12)',
      0.5,
    ),
  ],
};
