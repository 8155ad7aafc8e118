import { useImperativeHandle, useRef } from 'react';
import { Pressable, StyleSheet, type TextInput, View } from 'react-native';
import { NBSP } from '@core/russian';
import { FeedbackBackdrop, useFeedbackAnimation } from '../button/feedback';
import { Icon24Error } from '../icons';
import { Typography } from '../text/Typography';
import { useStyleSheet, useTheme } from '../theme';
import { FieldHelp, FieldRow } from './FieldParts';
import { fieldSheet, useFieldStyles } from './fieldStyles';
import type { InputProps } from './inputProps';

type FakeInputProps = InputProps & { withFeedback?: boolean };

/** A button that looks like a text field. Its value is chosen elsewhere. */
export function FakeInput({
  ref,
  value,
  label,
  labelColor,
  placeholder,
  help,
  descriptionColor,
  invalid = false,
  showErrorIcon = true,
  leading,
  trailing,
  size = 'base',
  disabled = false,
  fakeDisabled = false,
  fakeInputProps,
  multiline = false,
  inFrame = false,
  withFeedback = true,
  onPress,
  onLayout,
  testID,
  pointerEvents,
  style,
  containerStyle,
}: FakeInputProps) {
  // Callers use this ref like that of a text input. A view can also be measured and focused.
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => view.current as unknown as TextInput, []);

  const styles = useStyleSheet(fieldSheet);
  const { colors } = useTheme();
  const { opacity, animate } = useFeedbackAnimation();
  const isDisabled = disabled || fakeDisabled;
  const hasCaption = !!label;
  const fieldStyles = useFieldStyles({ size, hasCaption, invalid, inFrame });
  // In browsers, an empty line has no height.
  const text = value || (hasCaption ? NBSP : placeholder);
  // Browsers draw the line after the last one into the padding.
  const { paddingBottom } = StyleSheet.flatten(fieldStyles.text);
  const lastLine = multiline && { paddingBottom: 0, marginBottom: paddingBottom };
  return (
    <View onLayout={onLayout} pointerEvents={pointerEvents} style={[isDisabled && styles.disabled, style]}>
      <Pressable
        ref={view}
        testID={testID}
        role="button"
        disabled={isDisabled}
        onPress={onPress}
        onPressIn={() => animate(true)}
        onPressOut={() => animate(false)}
        style={[fieldStyles.frame, styles.unclipped, containerStyle]}
      >
        {withFeedback && <FeedbackBackdrop color="g200" style={[styles.feedback, opacity && { opacity }]} />}
        <FieldRow
          isCentered
          isCaptionSpoken
          size={size}
          label={label}
          labelColor={labelColor}
          isCaptionRaised={!!value}
          leading={leading}
          trailing={invalid && showErrorIcon ? <Icon24Error color={colors.error300} /> : trailing}
        >
          <Typography
            numberOfLines={multiline ? undefined : 1}
            {...fakeInputProps}
            style={[fieldStyles.text, lastLine, !value && styles.placeholder, fakeInputProps?.style]}
          >
            {text}
          </Typography>
        </FieldRow>
      </Pressable>
      <FieldHelp invalid={invalid} color={descriptionColor}>
        {help}
      </FieldHelp>
    </View>
  );
}
