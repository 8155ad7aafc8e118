import { useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import type { AnswerChoice } from '../../model';
import { addMoreTag, type SelectedAreaSizes, TAGS_ROW_GAP } from './selectedArea';

/** React Native also has this function, although its types don't include it. */
const boxOf = (view: View) => (view as unknown as Element).getBoundingClientRect();

/** The selected chips that fit into two rows, measured on a hidden copy that contains them all. */
export function useSelectedTagsWithMoreButton({ selectedTags }: { selectedTags: readonly AnswerChoice[] }) {
  const copy = useRef<View>(null);
  const moreButton = useRef<View>(null);
  const chips = useRef(new Map<string, View>());
  const [areaWidth, setAreaWidth] = useState(0);
  const [{ rowHeight, ...sizes }, setSizes] = useState<SelectedAreaSizes & { rowHeight: number }>({
    measures: new Map(),
    areaWidth: 0,
    moreButtonWidth: 0,
    rowHeight: -1,
  });

  // A change in one chip moves all those after it, which browsers don't report. So this measures all of them before
  // the screen is painted.
  const shown = selectedTags.map(({ id }) => id).join('\n');
  useLayoutEffect(() => {
    if (!copy.current || !moreButton.current) return;
    const { top } = boxOf(copy.current);
    const boxes = shown.split('\n').map((id) => ({ id, box: boxOf(chips.current.get(id)!) }));
    const height = boxes[0]?.box.height ?? -1;
    const rowOf = (box: DOMRect) => Math.round((box.top - top) / (height + TAGS_ROW_GAP));
    setSizes({
      measures: new Map(boxes.map(({ id, box }) => [id, { rowIndex: rowOf(box), width: box.width }])),
      areaWidth,
      moreButtonWidth: boxOf(moreButton.current).width,
      rowHeight: height,
    });
  }, [shown, areaWidth]);

  return {
    enrichedTags: addMoreTag(selectedTags, sizes),
    rowHeight,
    copy,
    moreButton,
    refOf: (id: string) => (chip: View | null) => {
      if (chip) chips.current.set(id, chip);
      else chips.current.delete(id);
    },
    setAreaWidth,
  };
}
