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
  /** With a `mask`, `rawValue` holds what was typed into its places. */
  onChangeText?: (text: string, rawValue?: string) => void;
  /** "0" is a place for a digit: "+[0] [000] [000] [00] [00]". */
  mask?: Mask | MaskRule;
  showClearIcon?: boolean;
  /** The cross was pressed. The field is empty by then, and `onChangeText` was told. */
  onClear?: () => void;
  /** Takes the focus shortly after the field is shown. */
  delayedAutoFocus?: boolean;
};

type LookProps = FieldUnitProps & {
  /** The caption. While the field is empty it lies in the text's place. */
  label?: string;
  /** The line under the field: what is wrong, say. */
  help?: ReactNode;
  descriptionColor?: ColorToken;
  invalid?: boolean;
  showErrorIcon?: boolean;
  leading?: ReactNode;
  /** Gives way to the cross or to the error icon. */
  trailing?: ReactNode;
  size?: InputSize;
  disabled?: boolean;
  /** A field of several lines is `numberOfLines` high from the start and grows to this many. */
  maxNumberOfLines?: number;
  /** Lies in a frame that holds several fields, and so draws none. */
  inFrame?: boolean;
  /** Of the field with its help. */
  style?: StyleProp<ViewStyle>;
  /** Of the frame. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the text. */
  inputStyle?: StyleProp<TextStyle>;
  /** What draws the text input itself. */
  InputComponent?: ComponentType<TextInputProps & { ref?: Ref<TextInput> }>;
};

type FakeProps = {
  /** Looks like a field, but takes no text: a tap calls `onPress`, which opens what does. */
  fake?: boolean;
  fakeDisabled?: boolean;
  /** For the text of a `fake` field. */
  fakeInputProps?: TextProps;
};

type Own = EntryProps & LookProps & FakeProps;
export type InputProps = Omit<TextInputProps, keyof Own> & Own;
