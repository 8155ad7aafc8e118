import type { ComponentType } from 'react';
import { TOKENS } from '@libs/uikit-rn';
import { Gift } from './Gift';
import { NewPhone } from './NewPhone';
import { Viewers } from './Viewers';
import { Watering } from './Watering';

export type Film = {
  /** In seconds: long enough to read the story's text. */
  duration: number;
  ground: string;
  Picture: ComponentType;
};

const { tempDark: night, veltoBrand: cornflower } = TOKENS.colors;

export const films = {
  'story-1': { duration: 7.5, ground: night, Picture: Viewers },
  'story-2': { duration: 7, ground: cornflower, Picture: Watering },
  'story-3': { duration: 7.5, ground: night, Picture: NewPhone },
  'story-4': { duration: 6, ground: cornflower, Picture: Gift },
} satisfies Record<string, Film>;

export type FilmName = keyof typeof films;
