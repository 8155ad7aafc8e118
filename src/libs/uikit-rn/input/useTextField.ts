import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Platform, type TextInput, type TextInputProps } from 'react-native';
import type { InputProps } from './inputProps';
import { digitsOf, fillMask, keepFixedStart, type Mask, type MaskRule, toMaskRule } from './mask';
import { useMaskedEntry } from './useMaskedEntry';

/**
 * In milliseconds. Some phones don't open the keyboard for a field that is focused while its screen is still moving
 * in.
 */
const AUTO_FOCUS_DELAY = 400;

/**
 * The behaviour shared by all text fields: text, mask, focus and clearing. Pass `inputProps` to the system's text
 * input. `rest` contains the props that aren't used here.
 */
export function useTextField({
  ref,
  value,
  defaultValue = '',
  mask,
  onChange,
  onChangeText,
  onClear,
  onFocus,
  onBlur,
  selection,
  onSelectionChange,
  delayedAutoFocus = false,
  ...rest
}: InputProps) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current!, []);
  const focus = () => input.current?.focus();

  const [typed, setTyped] = useState(value ?? defaultValue);
  if (value !== undefined && value !== typed) setTyped(value);
  const text = mask ? layOut(value ?? typed, mask) : (value ?? typed);

  const change = (...args: [text: string, rawValue?: string]) => {
    setTyped(args[0]);
    onChangeText?.(...args);
  };
  const masked = useMaskedEntry({ mask: mask ?? '', text, onChangeText: change });

  const [isFocused, setIsFocused] = useState(false);
  useEffect(() => {
    if (!delayedAutoFocus) return;
    const timer = setTimeout(() => input.current?.focus(), AUTO_FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, [delayedAutoFocus]);

  const inputProps = {
    ref: input,
    value: text,
    selection: mask ? masked.selection : selection,
    // Browsers that can't fit a field to its text make it two lines high.
    ...(Platform.OS === 'web' && { rows: 1 }),
    onChange(event) {
      if (mask) masked.onChange(event);
      onChange?.(event);
    },
    onChangeText: mask ? masked.onChangeText : (newText) => change(newText),
    onSelectionChange(event) {
      if (mask) masked.onSelectionChange(event);
      onSelectionChange?.(event);
    },
    onFocus(event) {
      setIsFocused(true);
      onFocus?.(event);
    },
    onBlur(event) {
      setIsFocused(false);
      onBlur?.(event);
    },
  } satisfies TextInputProps & { ref: Ref<TextInput> };

  const clear = () => {
    if (mask) change('', '');
    else change('');
    onClear?.();
    focus();
  };
  return { text, isFocused, focus, clear, inputProps, rest };
}

function layOut(value: string, mask: Mask | MaskRule): string {
  const digits = digitsOf(value);
  const fitting = toMaskRule(mask).maskOf(digits);
  return digits ? fillMask(fitting, digits) : keepFixedStart(fitting, value);
}
