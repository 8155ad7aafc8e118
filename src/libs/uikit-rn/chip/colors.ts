import type { ColorToken } from '../tokens';

export const ChipMode = {
  whiteMode: 'WhiteMode',
  grayMode: 'GrayMode',
  grayModeLighterOnSelect: 'grayModeLighterOnSelect',
  invalid: 'Invalid',
} as const;
export type ChipMode = (typeof ChipMode)[keyof typeof ChipMode];

type ChipColors = { backgroundColorByMode: ColorToken; textColor: ColorToken };

/** The colours of a chip. Without a mode, it is grey. */
export function colorByMode(mode?: ChipMode, isSelected = false): ChipColors {
  const onLight = (backgroundColorByMode: ColorToken) =>
    ({ backgroundColorByMode, textColor: 'g500' }) as const;
  if (mode === 'WhiteMode') return onLight(isSelected ? 'g300' : 'g100');
  if (mode === 'grayModeLighterOnSelect') return onLight(isSelected ? 'g280' : 'g200');
  if (mode === 'Invalid') return onLight(isSelected ? 'error300' : 'error100');
  return isSelected ? { backgroundColorByMode: 'g500', textColor: 'g100' } : onLight('g200');
}
