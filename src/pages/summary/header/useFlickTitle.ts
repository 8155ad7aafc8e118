import { type RefObject, useEffect, useRef } from 'react';
import type { FlickTitleHandle } from './Title';

type Options = {
  /** Nothing covers the title. */
  enabled: boolean;
  hasOpened: boolean;
};

/** Shows once that the title can be edited, when the screen has opened. */
export function useFlickTitle({ enabled, hasOpened }: Options): RefObject<FlickTitleHandle | null> {
  const title = useRef<FlickTitleHandle>(null);
  const hasBlinked = useRef(false);
  useEffect(() => {
    if (!hasOpened) return;
    if (!enabled) {
      title.current?.cancelFlick();
      return;
    }
    if (!hasBlinked.current) title.current?.flickIndicator(5, 700);
    hasBlinked.current = true;
  }, [enabled, hasOpened]);
  return title;
}
