import type { ReactElement } from 'react';
import Svg, { Path } from 'react-native-svg';
import { Icon24Check, Icon24Close, Icon24FiStar, Icon24FiUserCheck, TOKENS } from '@libs/uikit-rn';
import { drawOnce } from '@platform/drawing';

const grey = '#A4A6B2';
const handset =
  'M9 4.5 6.5 4A2.5 2.5 0 0 0 3.6 6.6 15.5 15.5 0 0 0 17.9 20.9a2.5 2.5 0 0 0 2.6-2.9L20 15.5l-4.2-1.3-2 2a13 13 0 0 1-5.5-5.5l2-2Z';
const person = 'M13.5 7.5a3.5 3.5 0 1 1-7 0 3.5 3.5 0 0 1 7 0ZM3 20v-1.5a5 5 0 0 1 5-5h4';

/** Lines in the icon's grey, and shapes filled with it. */
const drawing = (lines: string, shapes = '') =>
  drawOnce(() => (
    <Svg width={25} height={24} viewBox="0 0 25 24">
      {lines && (
        <Path
          d={lines}
          fill="none"
          stroke={grey}
          strokeWidth={1.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
      {shapes && <Path d={shapes} fill={grey} fillRule="evenodd" />}
    </Svg>
  ));

const stopwatch = drawing(
  '',
  'M9.5 2h6v1.5h-6ZM12.5 5a8 8 0 1 0 0 16 8 8 0 0 0 0-16Zm0 1.5a6.5 6.5 0 1 1 0 13 6.5 6.5 0 0 1 0-13Zm-.75 2.5h1.5v4.5h-1.5ZM18.3 4.6l1-1 1.7 1.7-1 1Z',
);
const phoneWithTick = drawing(`${handset}M14 6.5l2.200 2.200L21 4`);
const phoneWithArrows = drawing(`${handset}M14 4.5h7M14 9h7`, 'M19 2l3 2.5-3 2.5ZM16 6.5 13 9l3 2.5Z');
const personWithClock = drawing(`${person}M22 17.5a4 4 0 1 1-8 0 4 4 0 0 1 8 0ZM18 15.5v2l1.200.8`);
const personWithCross = drawing(`${person}M16 15l5 5M21 15l-5 5`);

const color = TOKENS.colors.g400;

/** Icons for the blocks they appear above, by class name. The first match is used. */
export const statusIcons: [name: string, draw: () => ReactElement][] = [
  ['IconClock', stopwatch],
  ['IconCheck', () => <Icon24Check color={color} />],
  ['IconStar', () => <Icon24FiStar color={color} />],
  ['IconPhoneCheck', phoneWithTick],
  ['IconPhoneArrows', phoneWithArrows],
  ['IconUserCheck', () => <Icon24FiUserCheck color={color} />],
  ['IconUserWait', personWithClock],
  ['IconUserXmark', personWithCross],
  ['IconXmark', () => <Icon24Close color={color} />],
];
