import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { Button } from '../button/Button';
import { Icon16Close } from '../icons';
import { SmallTextRow } from '../text/SmallTextRow';
import { createStyleSheet, useStyleSheet, useTheme } from '../theme';
import { type ChipMode, colorByMode } from './colors';

type InputChipProps = ViewProps & {
  text?: ReactNode;
  onClose?: () => void;
  leading?: ReactNode;
  inputChipMode?: ChipMode;
  disabled?: boolean;
};

/** A value that the customer has chosen and can remove. */
export function InputChip({
  text,
  onClose,
  leading,
  inputChipMode,
  disabled = false,
  style,
  ...props
}: InputChipProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const color = colorByMode(inputChipMode).backgroundColorByMode;
  return (
    <View
      style={[styles.chip, { backgroundColor: colors[color] }, disabled && styles.disabled, style]}
      {...props}
    >
      <SmallTextRow
        testID="uiInputChipText"
        style={styles.row}
        leading={leading}
        trailing={
          <Button
            testID="uiInputChipCloseButton"
            aria-label={typeof text === 'string' ? `Убрать: ${text}` : 'Убрать'}
            color={color}
            size="xs"
            iconOnly
            hitSlop={12}
            disabled={disabled}
            onPress={onClose}
          >
            <Icon16Close width={16} height={16} color={colors.g500} />
          </Button>
        }
      >
        {text}
      </SmallTextRow>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { opacity, radii } }) => ({
  chip: {
    paddingHorizontal: 8,
    borderRadius: radii.s,
    borderCurve: 'continuous',
    overflow: 'hidden',
  },
  row: { paddingVertical: 5 }, // as high as a small chip, because they appear next to each other
  disabled: { opacity: opacity.disabled },
}));
