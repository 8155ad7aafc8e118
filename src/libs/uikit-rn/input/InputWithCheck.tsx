import { Pressable, View } from 'react-native';
import { CheckMark } from '../check/CheckMark';
import { createStyleSheet, useStyleSheet, useTheme } from '../theme';
import { Input } from './Input';
import type { InputProps } from './inputProps';

type InputWithCheckProps = Omit<InputProps, 'trailing'> & {
  checked?: boolean;
  onCheckChanged?: (checked: boolean) => void;
  /** Whether only one option can be chosen. */
  radio?: boolean;
  checkboxInvalid?: boolean;
  /** The mark's colour value, not the name of a token. */
  color?: string;
  /** "start" places the text before the mark. */
  labelPosition?: 'start' | 'end';
  fullWidth?: boolean;
};

/** A field for a custom answer, with a mark like the other options. */
export function InputWithCheck({
  checked = false,
  onCheckChanged,
  radio = false,
  checkboxInvalid = false,
  color,
  labelPosition = 'start',
  fullWidth = false,
  leading,
  style,
  ...props
}: InputWithCheckProps) {
  const styles = useStyleSheet(sheet);
  const { spaces } = useTheme();
  const mark = (
    <Pressable
      role={radio ? 'radio' : 'checkbox'}
      aria-label={props['aria-label'] ?? props.label ?? props.placeholder}
      aria-checked={checked}
      hitSlop={spaces[3]}
      disabled={props.disabled}
      onPress={() => onCheckChanged?.(radio || !checked)}
    >
      <CheckMark
        checked={checked}
        shape={radio ? 'circle' : 'square'}
        invalid={checkboxInvalid}
        color={color}
      />
    </Pressable>
  );
  const isMarkLast = labelPosition === 'start';
  return (
    <Input
      showErrorIcon={false}
      {...props}
      leading={
        isMarkLast ? (
          leading
        ) : (
          <View style={styles.markAndLeading}>
            {mark}
            {leading}
          </View>
        )
      }
      trailing={isMarkLast && mark}
      style={[fullWidth && styles.wide, style]}
    />
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  wide: { width: '100%' },
  markAndLeading: { flexDirection: 'row', alignItems: 'center', gap: spaces[3] },
}));
