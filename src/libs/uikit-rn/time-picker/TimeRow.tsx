import { View } from 'react-native';
import { Chip } from '../chip/Chip';
import { createStyleSheet, useStyleSheet } from '../theme';

/** A row contains two intervals or four hours. */
export const columnsOf = (interval: boolean) => (interval ? 2 : 4);

type ChangeSlot = (slot: string, isSelected: boolean) => void;

type TimeRowProps = {
  slots: string[];
  isLast: boolean;
  selectedSlots: Record<string, true>;
  interval: boolean;
  onChange: ChangeSlot;
};

export function TimeRow({ slots, isLast, selectedSlots, interval, onChange }: TimeRowProps) {
  const styles = useStyleSheet(sheet);
  const missing = columnsOf(interval) - slots.length;
  return (
    <View style={[styles.row, isLast && styles.lastRow]}>
      {slots.map((slot) => (
        <TimeSlot key={slot} checked={slot in selectedSlots} {...{ slot, interval, onChange }} />
      ))}
      {missing > 0 && <View style={{ flexBasis: `${(100 * missing) / columnsOf(interval)}%` }} />}
    </View>
  );
}

type TimeSlotProps = { slot: string; checked: boolean; interval: boolean; onChange: ChangeSlot };

function TimeSlot({ slot, checked, interval, onChange }: TimeSlotProps) {
  const styles = useStyleSheet(sheet);
  return (
    <View style={interval ? styles.half : styles.quarter}>
      <Chip
        testID={`timeSlot-${slot}`}
        chipMode="grayModeLighterOnSelect"
        role="checkbox"
        aria-checked={checked}
        isSelected={checked}
        onPress={() => onChange(slot, !checked)}
        style={styles.chip}
      >
        {slot}
      </Chip>
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { radii } }) => ({
  row: { flexDirection: 'row', alignSelf: 'stretch', marginHorizontal: -6, marginBottom: 12 },
  lastRow: { marginBottom: 0 },
  half: { flexBasis: '50%' },
  quarter: { flexBasis: '25%' },
  chip: { alignItems: 'center', marginHorizontal: 6, borderRadius: radii.s },
}));
