// Makes the card and the order's screen use the same title size before and after the animation.
import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { calcHeadingSize, type HeadingSize, TITLE_CONTAINER_PADDINGS } from '@libs/uikit-rn';
import { INDICATORS_WIDTH, PADDING_BODY, PADDING_ORDER_CARD, TITLE_MAX_HEIGHT } from './layout';

export type Counts = { viewsCount?: number; repliesCount?: number };

const useTitleHeading = (title: string, width: number, startSize: HeadingSize) =>
  useMemo(() => calcHeadingSize(title, width, TITLE_MAX_HEIGHT, startSize), [title, width, startSize]);

export function useOrderCardTitleWidth({ viewsCount, repliesCount }: Counts): number {
  const { width } = useWindowDimensions();
  const indicators = viewsCount || repliesCount ? INDICATORS_WIDTH : 0;
  return width - 2 * PADDING_BODY - 2 * PADDING_ORDER_CARD - indicators;
}

const DIGIT_WIDTH = 8;

/** The counts have space for one digit each. Further digits reduce the title's width, but must not cut it off. */
export function useOrderCardTitleHeading({ title, ...counts }: Counts & { title: string }) {
  const digits = `${counts.viewsCount || 0}${counts.repliesCount || 0}`.length;
  return useTitleHeading(title, useOrderCardTitleWidth(counts) - (digits - 2) * DIGIT_WIDTH, 'm');
}

export function useOrderScreenTitleHeading(title: string) {
  const { width } = useWindowDimensions();
  const { left, right } = TITLE_CONTAINER_PADDINGS;
  return useTitleHeading(title, width - left - right, 'l');
}
