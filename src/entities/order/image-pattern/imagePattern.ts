import type { ImageRequireSource } from 'react-native';
import pattern1 from './pattern1.png';
import pattern2 from './pattern2.png';
import pattern3 from './pattern3.png';
import pattern4 from './pattern4.png';
import pattern5 from './pattern5.png';
import pattern6 from './pattern6.png';
import pattern7 from './pattern7.png';
import pattern8 from './pattern8.png';
import pattern9 from './pattern9.png';
import pattern10 from './pattern10.png';
import pattern11 from './pattern11.png';
import pattern12 from './pattern12.png';

const patterns = [
  pattern1,
  pattern2,
  pattern3,
  pattern4,
  pattern5,
  pattern6,
  pattern7,
  pattern8,
  pattern9,
  pattern10,
  pattern11,
  pattern12,
];

export const ORDER_IMAGE_PATTERN_DEFAULT_OPACITY = 0.1;
export const ORDER_IMAGE_PATTERN_DRAFT_OPACITY = 0.05;

/** A 32-bit number that looks random but is always the same for the same text. */
export function createHash(text: string): number {
  let hash = 0;
  for (let index = 0; index < text.length; index += 1) hash = (hash * 31 + text.charCodeAt(index)) | 0;
  return hash;
}

export const getImageIndex = (hash: number): number => Math.abs(hash % patterns.length);

/**
 * The picture behind an order's title. `key` is the questionnaire's session, so that a draft, its summary and the
 * order all show the same one.
 */
export const getOrderImagePattern = (key?: string | null): ImageRequireSource =>
  patterns[getImageIndex(createHash(key ?? ''))]!;
