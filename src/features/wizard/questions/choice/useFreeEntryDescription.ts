import { useContext, useEffect, useRef } from 'react';
import { LayoutScrollContext } from '../../slide/layoutScroll';
import { describeFreeEntry } from './freeEntry';

/** The line under an own answer's field, which scrolls into view when it starts to warn. */
export function useFreeEntryDescription(entry: Parameters<typeof describeFreeEntry>[0]) {
  const scroll = useContext(LayoutScrollContext);
  const help = describeFreeEntry(entry);
  const shownType = useRef(help.type);
  useEffect(() => {
    if (shownType.current === help.type) return;
    shownType.current = help.type;
    if (help.type !== 'default') scroll?.ref.current?.scrollToEnd({ animated: true });
  }, [help.type, scroll]);
  return help;
}
