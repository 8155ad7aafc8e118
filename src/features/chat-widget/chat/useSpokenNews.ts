import { useEffect, useRef } from 'react';
import { isLaterId } from '@core/growingIds';
import { screenReader } from '@platform/screen-reader';
import type { WidgetMessage } from '../core';
import { useIsInSight } from '../list/useIsInSight';
import { spokenMessage } from '../message/spokenMessage';
import { useOptions } from '../options/useOptions';

/** If more messages arrive at once, only the last ones are read aloud. */
const AT_ONCE = 20;

/**
 * Reads new messages from others aloud, each once, as soon as the chat is in sight. Those that were there when it
 * opened aren't new.
 */
export function useSpokenNews(messages: readonly WidgetMessage[], isLoaded: boolean): void {
  const { unreadsPredicate } = useOptions().behaviour;
  const isInSight = useIsInSight();
  /** The ID of the newest message that doesn't have to be read aloud. */
  const known = useRef<string>(undefined);
  useEffect(() => {
    const unread = messages.slice(-AT_ONCE).filter(unreadsPredicate);
    if (!isLoaded) known.current = undefined;
    else if (known.current === undefined) known.current = unread.at(-1)?._id ?? '0';
    else if (isInSight) {
      const news = unread.filter(({ _id }) => isLaterId(_id, known.current));
      if (news.length === 0) return;
      known.current = news.at(-1)!._id;
      screenReader.say(news.map((message) => spokenMessage(message)).join('\n'));
    }
  }, [isInSight, isLoaded, messages, unreadsPredicate]);
}
