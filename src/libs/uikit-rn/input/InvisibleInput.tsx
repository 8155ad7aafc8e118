import { TextInput, View } from 'react-native';
import { headingFont } from '../text/headingFont';
import { createStyleSheet, useStyleSheet, useTheme } from '../theme';
import { fontFace, type HeadingSize } from '../tokens';
import { caretColors } from './caretColors';
import { ClearButton } from './FieldParts';
import { browserField } from './fieldStyles';
import type { InputProps } from './inputProps';
import { useTextField } from './useTextField';

type InvisibleInputProps = Omit<InputProps, 'size'> & { size?: HeadingSize };

/** A field without a frame, in a heading font. For editing a title in place, or for a search. */
export function InvisibleInput({ size = 'm', ...props }: InvisibleInputProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const { text, clear, inputProps, rest } = useTextField(props);
  const {
    label,
    placeholder,
    leading,
    trailing,
    showClearIcon = false,
    disabled = false,
    editable = true,
    numberOfLines = 1,
    selectionColor,
    style,
    inputStyle,
    InputComponent = TextInput,
    ...textInputProps
  } = rest;
  const font = headingFont(size);
  const canEdit = editable && !disabled;
  return (
    <View style={[styles.row, style]}>
      {leading}
      <InputComponent
        aria-label={label ?? placeholder}
        {...textInputProps}
        {...inputProps}
        {...caretColors(selectionColor ?? colors.veltoBrand)}
        placeholder={placeholder}
        placeholderTextColor={colors.g400}
        editable={canEdit}
        style={[
          styles.text,
          fontFace,
          font,
          { minHeight: font.lineHeight * numberOfLines },
          browserField,
          inputStyle,
        ]}
      />
      {showClearIcon && canEdit && text !== '' && <ClearButton onPress={clear} />}
      {trailing}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { colors, spaces } }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spaces[3] },
  text: { flex: 1, padding: 0, color: colors.g500 },
}));
