import type { ComponentType, ReactNode, Ref } from 'react';
import type { StyleProp, TextInput, TextInputProps, TextProps, TextStyle, ViewStyle } from 'react-native';
import type { ColorToken } from '../tokens';
import type { FieldUnitProps } from './FieldUnit';
import type { InputSize } from './inputParams';
import type { Mask, MaskRule } from './mask';

type EntryProps = {
  ref?: Ref<TextInput>;
  /** Without a value, the field manages its own text. */
  value?: string;
  /** With a `mask`, `rawValue` only contains the characters that were typed. */
  onChangeText?: (text: string, rawValue?: string) => void;
  /** "0" stands for a digit: "+[0] [000] [000] [00] [00]". */
  mask?: Mask | MaskRule;
  showClearIcon?: boolean;
  /** Called when the clear button is pressed, after `onChangeText`. The field is already empty. */
  onClear?: () => void;
  /** Focuses the field shortly after it appears. */
  delayedAutoFocus?: boolean;
};

type LookProps = FieldUnitProps & {
  /** The caption. While the field is empty, it takes the place of the text. */
  label?: string;
  /** For a `fake` field. */
  labelColor?: ColorToken;
  /** The line below the field, such as a hint or an error. */
  help?: ReactNode;
  descriptionColor?: ColorToken;
  invalid?: boolean;
  showErrorIcon?: boolean;
  leading?: ReactNode;
  /** Hidden while the clear button or the error icon is visible. */
  trailing?: ReactNode;
  size?: InputSize;
  disabled?: boolean;
  /** For a multi-line field: it starts with `numberOfLines`, and grows up to this many. */
  maxNumberOfLines?: number;
  /** The field shares a frame with others, and doesn't draw its own. */
  inFrame?: boolean;
  /** For the field together with its help text. */
  style?: StyleProp<ViewStyle>;
  /** For the frame. */
  containerStyle?: StyleProp<ViewStyle>;
  /** For the text. */
  inputStyle?: StyleProp<TextStyle>;
  /** Replaces React Native's text input. */
  InputComponent?: ComponentType<TextInputProps & { ref?: Ref<TextInput> }>;
};

type FakeProps = {
  /** Turns the field into a button that only looks like one. A tap calls `onPress`. */
  fake?: boolean;
  fakeDisabled?: boolean;
  /** For the text of a `fake` field. */
  fakeInputProps?: TextProps;
};

type Own = EntryProps & LookProps & FakeProps;
export type InputProps = Omit<TextInputProps, keyof Own> & Own;
