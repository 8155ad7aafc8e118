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
 * Lays out what is typed, and puts the caret back: the system's field loses it when its text is replaced.
 *
 * `selection` is given for one change only. The caret is the user's, so nothing else ever moves it.
 */
export function useMaskedEntry({ mask, text, onChangeText }: MaskedEntry) {
  const [placed, setPlaced] = useState<{ in: string; selection: { start: number; end: number } }>();
  const userSelection = useRef({ start: text.length, end: text.length });
  const caretInBrowser = useRef<number | null>(undefined);
  const caretBeforeLayout = useRef<number>(undefined);

  return {
    // Whoever keeps the former text, as where it may not be empty, keeps the system's caret with it.
    selection: placed?.in === text ? placed.selection : undefined,
    onChange: (event: TextInputChangeEvent) => {
      // Only a browser tells it together with the text.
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
      // Phones tell once more where the caret stood before the text was laid out.
      const isOutdated = start === caretBeforeLayout.current;
      caretBeforeLayout.current = undefined;
      if (isOutdated) return;
      userSelection.current = { start, end };
      setPlaced(undefined);
    },
  };
}
