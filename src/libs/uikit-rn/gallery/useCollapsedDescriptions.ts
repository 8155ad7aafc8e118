import { useEffect } from 'react';
import { type NumbersOfLines, roomForTexts, type Texts } from './collapse';

/** Until everything is measured, everything is drawn. */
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
