import type { ComponentType, ReactNode, Ref } from 'react';
import type { StyleProp, TextInput, TextInputProps, TextProps, TextStyle, ViewStyle } from 'react-native';
import type { ColorToken } from '../tokens';
import type { FieldUnitProps } from './FieldUnit';
import type { InputSize } from './inputParams';
import type { Mask, MaskRule } from './mask';

type EntryProps = {
  ref?: Ref<TextInput>;
  /** Without it the field keeps what was typed. */
  value?: string;
  /** With a `mask`, `rawValue` has only the characters that were typed. */
  onChangeText?: (text: string, rawValue?: string) => void;
  /** "0" is a place for a digit: "+[0] [000] [000] [00] [00]". */
  mask?: Mask | MaskRule;
  showClearIcon?: boolean;
  /** Called when the cross was pressed, after `onChangeText`. The field is already empty. */
  onClear?: () => void;
  /** Takes the focus shortly after the field is shown. */
  delayedAutoFocus?: boolean;
};

type LookProps = FieldUnitProps & {
  /** The caption. While the field is empty it lies in the text's place. */
  label?: string;
  /** Of a `fake` field. */
  labelColor?: ColorToken;
  /** The line under the field, like a hint or an error. */
  help?: ReactNode;
  descriptionColor?: ColorToken;
  invalid?: boolean;
  showErrorIcon?: boolean;
  leading?: ReactNode;
  /** Hidden while the cross or the error icon is shown. */
  trailing?: ReactNode;
  size?: InputSize;
  disabled?: boolean;
  /** A field of several lines is `numberOfLines` high from the start and grows to this many. */
  maxNumberOfLines?: number;
  /** The field shares a frame with others, and draws none itself. */
  inFrame?: boolean;
  /** For the field with its help. */
  style?: StyleProp<ViewStyle>;
  /** For the frame. */
  containerStyle?: StyleProp<ViewStyle>;
  /** For the text. */
  inputStyle?: StyleProp<TextStyle>;
  /** Replaces React Native's text input. */
  InputComponent?: ComponentType<TextInputProps & { ref?: Ref<TextInput> }>;
};

type FakeProps = {
  /** Makes a button that looks like a field: a tap calls `onPress`. */
  fake?: boolean;
  fakeDisabled?: boolean;
  /** For the text of a `fake` field. */
  fakeInputProps?: TextProps;
};

type Own = EntryProps & LookProps & FakeProps;
export type InputProps = Omit<TextInputProps, keyof Own> & Own;
