import { cloneElement } from 'react';
import Svg, { Circle, Path } from 'react-native-svg';
import { TOKENS } from '@libs/uikit-rn';
import { drawOnce } from '@platform/drawing';

const person = drawOnce(() => (
  <Svg width="100%" height="100%" viewBox="0 0 44 44">
    <Circle cx={22} cy={17} r={7} fill="currentColor" />
    <Path d="M7 44c0-10 6.5-15 15-15s15 5 15 15Z" fill="currentColor" />
  </Svg>
));

const robot = drawOnce(() => (
  <Svg width="100%" height="100%" viewBox="0 0 44 44">
    <Circle cx={22} cy={6.5} r={2.5} fill="currentColor" />
    <Path d="M21 8h2v4h-2Z" fill="currentColor" />
    <Path
      fillRule="evenodd"
      d="M11 22a11 11 0 0 1 22 0v4a3 3 0 0 1-3 3H14a3 3 0 0 1-3-3Zm6-2a3 3 0 0 0 0 6h10a3 3 0 0 0 0-6Z"
      fill="currentColor"
    />
    <Circle cx={18} cy={23} r={1.5} fill="currentColor" />
    <Circle cx={26} cy={23} r={1.5} fill="currentColor" />
    <Path d="M8 44v-5a7 7 0 0 1 7-7h14a7 7 0 0 1 7 7v5Z" fill="currentColor" />
  </Svg>
));

/** Shown for an author whose picture can't be loaded. */
export const AuthorDrawing = ({ extUserType }: { extUserType: string }) =>
  cloneElement(extUserType === 'BOT' ? robot() : person(), { color: TOKENS.colors.g300 });
