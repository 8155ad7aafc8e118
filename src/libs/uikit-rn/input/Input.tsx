import { useId } from 'react';
import { TextInput, View } from 'react-native';
import { Icon24Error } from '../icons';
import { useStyleSheet, useTheme } from '../theme';
import { caretColors } from './caretColors';
import { FakeInput } from './FakeInput';
import { ClearButton, FieldHelp, FieldRow } from './FieldParts';
import { browserField, fieldSheet, useFieldStyles } from './fieldStyles';
import { FieldUnit } from './FieldUnit';
import { getInnerHeight, type InputSize } from './inputParams';
import type { InputProps } from './inputProps';
import { useTextField } from './useTextField';

/** A text field, or a button that looks like one. */
export function Input(props: InputProps) {
  const isFake = props.fake || (props.editable === false && props.onPress);
  return isFake ? <FakeInput {...props} /> : <TypedInput {...props} />;
}

function TypedInput(props: InputProps) {
  const { colors } = useTheme();
  const { text, isFocused, focus, clear, inputProps, rest } = useTextField(props);
  const {
    label,
    placeholder,
    help,
    descriptionColor,
    invalid = false,
    showErrorIcon = true,
    leading,
    trailing,
    showClearIcon = false,
    size = 'base',
    disabled = false,
    editable = true,
    multiline = false,
    numberOfLines = 1,
    maxNumberOfLines,
    inFrame = false,
    unit,
    unitAlwaysShow,
    unitOverrideValueText,
    selectionColor,
    style,
    containerStyle,
    inputStyle,
    InputComponent = TextInput,
    ...textInputProps
  } = rest;
  const styles = useStyleSheet(fieldSheet);
  const hasCaption = !!label;
  const fieldStyles = useFieldStyles({ size, hasCaption, invalid, isFocused, inFrame });
  const helpID = useId();
  const name = label || placeholder;
  const canEdit = editable && !disabled;
  const hasPlaceholder = (!hasCaption || isFocused) && unitOverrideValueText !== '';

  let end = trailing;
  if (showClearIcon && canEdit && text !== '') end = <ClearButton onPress={clear} />;
  else if (invalid && showErrorIcon) end = <Icon24Error color={colors.error300} />;

  return (
    <View style={[disabled && styles.disabled, style]}>
      <View
        onStartShouldSetResponder={() => canEdit}
        onResponderRelease={focus}
        style={[fieldStyles.frame, containerStyle]}
      >
        <FieldRow
          size={size}
          label={label}
          isCaptionRaised={isFocused || text !== ''}
          leading={leading}
          trailing={end}
        >
          <InputComponent
            aria-label={name && unit ? `${name}, ${unit}` : name}
            accessibilityHint={typeof help === 'string' ? help : undefined}
            {...{ 'aria-invalid': invalid, 'aria-describedby': help ? helpID : undefined }}
            {...textInputProps}
            {...inputProps}
            {...caretColors(selectionColor ?? colors.veltoBrand)}
            placeholder={hasPlaceholder ? placeholder : undefined}
            placeholderTextColor={colors.g400}
            editable={canEdit}
            multiline={multiline}
            style={[
              fieldStyles.text,
              multiline ? linesHigh(size, numberOfLines, maxNumberOfLines) : oneLineHigh(size),
              browserField,
              inputStyle,
            ]}
          />
          <FieldUnit {...{ text, unit, unitAlwaysShow, unitOverrideValueText }} style={fieldStyles.text} />
        </FieldRow>
      </View>
      <FieldHelp id={helpID} invalid={invalid} color={descriptionColor}>
        {help}
      </FieldHelp>
    </View>
  );
}

// On iOS, a line height would move the text of a single-line field off centre.
const oneLineHigh = (size: InputSize) => ({ height: getInnerHeight(size), lineHeight: undefined });

const linesHigh = (size: InputSize, from: number, to?: number) => ({
  minHeight: getInnerHeight(size, from),
  maxHeight: to && getInnerHeight(size, to),
  textAlignVertical: 'top' as const,
});
