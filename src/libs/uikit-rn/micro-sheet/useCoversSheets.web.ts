import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { hideContent } from '../layout/hideContent';
import type { CoversSheets } from './useCoversSheets';

type SheetInPage = { content: RefObject<View | null>; covers: boolean };

/** From bottom to top. */
const sheets: SheetInPage[] = [];

function hideCoveredSheets(): void {
  let isCovered = false;
  for (const { content, covers } of sheets.toReversed()) {
    hideContent(content.current, isCovered);
    isCovered ||= covers;
  }
}

/** Stops drawing the content of the sheets below while this one covers them. */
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
