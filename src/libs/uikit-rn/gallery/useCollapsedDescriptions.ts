import { useEffect } from 'react';
import { type NumbersOfLines, roomForTexts, type Texts } from './collapse';

/** Texts must be drawn in full to be measured. */
const unmeasured: NumbersOfLines = { numberOfLinesDescription: 0, numberOfLinesTags: 0 };

export function useCollapsedDescriptions({
  onReady,
  ...texts
}: Texts & { onReady: () => void }): NumbersOfLines {
  const room = roomForTexts(texts);
  const isReady = room !== null;
  useEffect(() => {
    if (isReady) onReady();
  }, [isReady, onReady]);
  return room ?? unmeasured;
}
