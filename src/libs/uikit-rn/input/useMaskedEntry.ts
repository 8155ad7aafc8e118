import { useRef, useState } from 'react';
import type { TextInputChangeEvent, TextInputSelectionChangeEvent } from 'react-native';
import { applyEdit, findCaret, type Mask, type MaskRule } from './mask';

type MaskedEntry = {
  mask: Mask | MaskRule;
  /** What the field shows. */
  text: string;
  onChangeText: (text: string, rawValue: string) => void;
};

/**
 * Formats the typed text and restores the caret, which the system's field loses when its text is replaced.
 * `selection` is only set for that one change. The rest of the time, the customer controls the caret.
 */
export function useMaskedEntry({ mask, text, onChangeText }: MaskedEntry) {
  const [placed, setPlaced] = useState<{ in: string; selection: { start: number; end: number } }>();
  const userSelection = useRef({ start: text.length, end: text.length });
  const caretInBrowser = useRef<number | null>(undefined);
  const caretBeforeLayout = useRef<number>(undefined);

  return {
    // If the caller keeps the old text, perhaps because it must not be empty, the system's caret is already
    // correct.
    selection: placed?.in === text ? placed.selection : undefined,
    onChange: (event: TextInputChangeEvent) => {
      // Only browsers report the caret together with the text.
      caretInBrowser.current = (event.target as { selectionStart?: number | null } | null)?.selectionStart;
    },
    onChangeText: (after: string) => {
      const edit = { before: text, selection: userSelection.current, after };
      const caret = caretInBrowser.current ?? findCaret(edit.before, edit.selection, after);
      const masked = applyEdit(mask, { ...edit, caret });
      const isAsTyped = masked.text === after && masked.caret === caret;
      userSelection.current = { start: masked.caret, end: masked.caret };
      caretBeforeLayout.current = isAsTyped ? undefined : caret;
      setPlaced(isAsTyped ? undefined : { in: masked.text, selection: userSelection.current });
      onChangeText(masked.text, masked.digits);
    },
    onSelectionChange: ({ nativeEvent }: TextInputSelectionChangeEvent) => {
      const { start, end } = nativeEvent.selection;
      // Phones still report the caret from before the text was formatted.
      const isOutdated = start === caretBeforeLayout.current;
      caretBeforeLayout.current = undefined;
      if (isOutdated) return;
      userSelection.current = { start, end };
      setPlaced(undefined);
    },
  };
}
