import { type RefObject, useContext, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { LayoutScrollContext, scrollBelowField } from '../../slide/layoutScroll';
import { describeFreeEntry } from './freeEntryText';

/** The line below the field of a custom answer. It scrolls into view when it starts to warn. */
export function useFreeEntryDescription(
  field: RefObject<View | null>,
  entry: Parameters<typeof describeFreeEntry>[0],
) {
  const scroll = useContext(LayoutScrollContext);
  const help = describeFreeEntry(entry);
  const shownType = useRef(help.type);
  useEffect(() => {
    if (shownType.current === help.type) return;
    shownType.current = help.type;
    if (help.type !== 'default') scrollBelowField(scroll?.ref.current, field.current);
  }, [help.type, scroll, field]);
  return help;
}
