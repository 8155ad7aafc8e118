import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { hideContent } from '../layout/hideContent';
import type { CoversSheets } from './useCoversSheets';

type SheetInPage = { content: RefObject<View | null>; covers: boolean };

/** The highest one last. */
const sheets: SheetInPage[] = [];

function hideCoveredSheets(): void {
  let isCovered = false;
  for (const { content, covers } of sheets.toReversed()) {
    hideContent(content.current, isCovered);
    isCovered ||= covers;
  }
}

/** Leaves the content of the sheets below undrawn while this one stands before it. */
export function useCoversSheets({ content, isFullscreen, isStanding }: CoversSheets): void {
  const sheet = useRef<SheetInPage>({ content, covers: false });
  useLayoutEffect(() => {
    const own = sheet.current;
    sheets.push(own);
    return () => {
      sheets.splice(sheets.indexOf(own), 1);
      hideCoveredSheets();
    };
  }, []);
  useAnimatedReaction(isStanding, (isStandingNow) => {
    sheet.current.covers = isFullscreen && isStandingNow;
    hideCoveredSheets();
  });
}
