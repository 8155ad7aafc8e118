import { act, renderHook } from '@testing-library/react';
import { useState } from 'react';
import type { TextInputSelectionChangeEvent } from 'react-native';
import { expect, it } from 'vitest';
import { useMaskedEntry } from './useMaskedEntry';

it('places the caret on phones, which report it only after the text, and then leaves it to the user', () => {
  const { result } = renderHook(() => {
    const [text, setText] = useState('+7 912 345');
    return { text, ...useMaskedEntry({ mask: '+[0] [000] [000]', text, onChangeText: setText }) };
  });
  const moveCaret = (start: number) =>
    act(() => {
      const nativeEvent = { selection: { start, end: start } };
      result.current.onSelectionChange({ nativeEvent } as TextInputSelectionChangeEvent);
    });
  const type = (text: string) => act(() => result.current.onChangeText(text));

  moveCaret(7); // "+7 912 |345"
  type('+7 912345'); // deletes the space, and therefore the 2 before it
  expect(result.current).toMatchObject({ text: '+7 913 45', selection: { start: 5, end: 5 } });
  moveCaret(6); // reported late, from before the text was formatted
  expect(result.current.selection).toEqual({ start: 5, end: 5 });

  type('+7 9183 45'); // typed after "+7 91"
  expect(result.current).toMatchObject({ text: '+7 918 345', selection: { start: 6, end: 6 } });
  moveCaret(2);
  expect(result.current.selection).toBeUndefined();
});

it('does not place the caret if the caller keeps the former text', () => {
  const { result } = renderHook(() => useMaskedEntry({ mask: '+[0]', text: '+7', onChangeText: () => {} }));
  act(() => result.current.onChangeText(''));
  expect(result.current.selection).toBeUndefined();
});
