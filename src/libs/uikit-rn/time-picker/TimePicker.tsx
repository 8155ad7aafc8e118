import { useEffect } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { usePersistCallback, usePrevious } from '@core/hooks';
import { chunkArray } from '../calendar/chunkArray';
import { columnsOf, TimeRow } from './TimeRow';
import { calculateMapFromSlots, generateTimeSlots } from './timeSlots';

type TimePickerProps = ViewProps & {
  selectedSlots: string[];
  onChange: (slots: string[]) => void;
  minTime?: number;
  maxTime?: number;
  /** In hours. Without it, each slot is a single hour. */
  intervalLength?: number;
  /** Replaces the hours between `minTime` and `maxTime`. */
  customSlots?: string[];
};

/** The hours of a day, any number of which can be selected. */
export function TimePicker({
  selectedSlots,
  onChange,
  minTime,
  maxTime,
  intervalLength,
  customSlots,
  style,
  ...props
}: TimePickerProps) {
  const slots = customSlots ?? generateTimeSlots({ minTime, maxTime, intervalLength });
  const isInterval = Number(intervalLength) > 1;
  const rows = chunkArray(slots, columnsOf(isInterval));
  const selected = calculateMapFromSlots(selectedSlots);

  const previousLength = usePrevious(intervalLength);
  useEffect(() => {
    if (previousLength === undefined) return;
    // The length may be NaN, which `!==` would always treat as changed.
    if (!Object.is(intervalLength, previousLength)) onChange([]);
    const offered = selectedSlots.filter((slot) => slots.includes(slot));
    if (offered.length < selectedSlots.length) onChange(offered);
  }, [intervalLength, previousLength, slots, selectedSlots, onChange]);

  const changeSlotState = usePersistCallback((slot: string, isSelected: boolean) => {
    const next = selectedSlots.filter((other) => other !== slot);
    if (isSelected) {
      next.push(slot);
      next.sort();
    }
    onChange(next);
  });

  return (
    <View {...props} style={[styles.picker, style]}>
      {rows.map((row, index) => (
        <TimeRow
          // oxlint-disable-next-line react/no-array-index-key -- rows differ only by their position
          key={index}
          slots={row}
          isLast={index === rows.length - 1}
          selectedSlots={selected}
          interval={isInterval}
          onChange={changeSlotState}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ picker: { alignItems: 'center', justifyContent: 'center' } });
