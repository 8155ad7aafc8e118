import { type RefObject, useEffect, useRef } from 'react';
import { useHasOpened } from '@libs/navigation';
import type { FlickTitleHandle } from './Title';

/** Shows once that the title can be changed, when the screen has opened and nothing lies over it. */
export function useFlickTitle({ enabled }: { enabled: boolean }): RefObject<FlickTitleHandle | null> {
  const title = useRef<FlickTitleHandle>(null);
  const hasBlinked = useRef(false);
  const hasOpened = useHasOpened();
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
