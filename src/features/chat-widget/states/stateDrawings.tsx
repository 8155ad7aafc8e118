import type { ColorValue } from 'react-native';
import { Path, Svg } from 'react-native-svg';

const drawing = (viewBox: string, strokeWidth: number, lines: string, dots?: string) =>
  function Drawing({ color }: { color: ColorValue }) {
    const line = { stroke: 'currentColor', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
    return (
      <Svg width="100%" height="100%" viewBox={viewBox} fill="none" color={color}>
        <Path d={lines} strokeWidth={strokeWidth} {...line} />
        {dots && <Path d={dots} strokeWidth={5} {...line} />}
      </Svg>
    );
  };

const roundBubble = 'M79.9 45A36 36 0 1 0 20.9 69.6L13 82.5l18.7-6.7A36 36 0 0 0 49 77.65';
const squareBubble =
  'M66 48h44a14 14 0 0 1 14 14v20a14 14 0 0 1-8 12.6V103l-11-7H66a14 14 0 0 1-14-14V62a14 14 0 0 1 14-14Z';
const heart =
  'M77.5 69.9a5.8 5.8 0 0 1 10.1-3.9.6.6 0 0 0 .8 0A5.8 5.8 0 0 1 98.5 69.9c0 2.4-1.6 4.2-3.2 5.8l-5.7 5.5a2.1 2.1 0 0 1-3.2 0l-5.7-5.5c-1.6-1.6-3.2-3.4-3.2-5.8Z';

/** Two bubbles, one with a heart. */
export const EmptyDrawing = drawing(
  '0 0 131 104',
  2,
  roundBubble + squareBubble + heart,
  'M28 38h.1M44 38h.1M60 38h.1',
);

const floor = 'M6 122h155';
const pot = 'M66 86h36l-5 32a5 5 0 0 1-5 4H76a5 5 0 0 1-5-4ZM62 78h44v8H62Z';
const leaves =
  'M84 78V44M84 70c-4-14-16-18-34-16 2 14 14 22 34 16ZM84 62c6-16 20-20 38-16-3 15-17 23-38 16ZM84 46C70 38 68 22 76 6c12 8 16 26 8 40Z';
const veins = 'M50 54c12 3 24 8 34 16M122 46c-14 2-28 8-38 16M76 6c4 12 7 26 8 40';
const cup = 'M14 122V98h26v24M40 102l10-7M14 104c-8 0-8 12 0 12M18 98c0-9 18-9 18 0';
const books = 'M124 122v-9h30v9M128 113v-9h24v9M132 104l5-9 14 6';

/** A plant among other things. */
export const ErrorDrawing = drawing('0 0 167 130', 1.5, floor + pot + leaves + veins + cup + books);
