import { memo } from 'react';
import { Checkbox, Chip, createStyleSheet, Icon16FiClock, useStyleSheet, useTheme } from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import { dayRow, grid } from '../questionWidget';
import { timeSlotsToText } from './timeSlotsToText';

type DayProps = {
  day: { id: string; fullName: string | null };
  /** Undefined if the day isn't chosen. An empty list means any time. */
  selectedSlots: readonly string[] | undefined;
  onCheck: (dayId: string) => void;
  onSelectSlotsForDay: (dayId: string) => void;
  interval: boolean;
  hasPersonalData: boolean;
};

/** A weekday, with its hours once it is chosen. */
export const Day = memo(function Day({
  day,
  selectedSlots,
  onCheck,
  onSelectSlotsForDay,
  interval,
  hasPersonalData,
}: DayProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  const name = day.fullName ?? '';
  const hours = selectedSlots?.length ? timeSlotsToText(selectedSlots, interval) : 'В любое время';
  return (
    <>
      <Checkbox
        ref={hasPersonalData ? markSensitive : undefined}
        checked={selectedSlots !== undefined}
        label={name}
        {...dayRow}
        color={colors.g500}
        onChange={() => onCheck(day.id)}
      />
      {selectedSlots && (
        <Chip
          chipMode="GrayMode"
          aria-label={`${name}: ${hours}`}
          leading={<Icon16FiClock width={16} height={16} color={colors.g400} />}
          style={styles.hours}
          onPress={() => onSelectSlotsForDay(day.id)}
        >
          {hours}
        </Chip>
      )}
    </>
  );
});

const sheet = createStyleSheet(() => ({
  hours: { alignSelf: 'flex-start', marginHorizontal: grid.text, marginTop: 8, marginBottom: 16 },
}));
