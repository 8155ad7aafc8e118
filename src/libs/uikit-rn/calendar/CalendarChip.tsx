import type { ReactNode } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';
import { SmallTextRow, type SmallTextRowProps } from '../text/SmallTextRow';
import { createStyleSheet, useStyleSheet } from '../theme';

const largestSide = 40;
const margin = 4;

/** Makes seven chips fit next to each other on every phone. */
const sideInWindow = (width: number) => Math.min(width / 7 - 16, largestSide);

type CalendarChipProps = Omit<SmallTextRowProps, 'children' | 'style'> & {
  children?: ReactNode;
  isDisabled?: boolean;
  isSelected?: boolean;
  isWeekend?: boolean;
  /** Receives the current state. Without it, the chip can't be pressed. */
  onChange?: (isSelected: boolean) => void;
};

/** A cell of the calendar: a day, or the name of a weekday. */
export function CalendarChip({
  children,
  isDisabled = false,
  isSelected = false,
  isWeekend = false,
  onChange,
  testID,
  'aria-label': label,
  ...text
}: CalendarChipProps) {
  const styles = useStyleSheet(sheet);
  const { width, fontScale } = useWindowDimensions();
  const side = sideInWindow(width);
  const chip = {
    testID: isSelected ? 'uiCalendarDaySelected' : testID,
    'aria-label': label,
    style: [styles.chip, { width: side, height: side }, isSelected && !isDisabled && styles.selected],
    children: children != null && (
      <SmallTextRow
        size={fontScale > 1 ? 's' : 'm'}
        color={isWeekend && !isSelected ? 'veltoBrand' : 'g500'}
        {...text}
        style={isDisabled && styles.disabled}
      >
        {children}
      </SmallTextRow>
    ),
  };
  if (!onChange) return <View accessible={label !== undefined} {...chip} />;
  return (
    <Pressable
      role="button"
      aria-selected={isSelected}
      disabled={isDisabled}
      hitSlop={margin}
      onPress={() => onChange(isSelected)}
      {...chip}
    />
  );
}

const sheet = createStyleSheet(({ theme: { colors, opacity, radii } }) => ({
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: margin,
    borderRadius: radii.s,
    borderCurve: 'continuous',
  },
  selected: { backgroundColor: colors.g280 },
  disabled: { opacity: opacity.disabled },
}));
