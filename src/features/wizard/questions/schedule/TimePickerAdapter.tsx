import type { QuestionSchedule } from '../../model';
import { useTemporalState } from '../useTemporalState';
import { DaySlotsPicker } from './DaySlotsPicker';

type TimePickerAdapterProps = Partial<NonNullable<QuestionSchedule['options']>> & {
  slots: NonNullable<QuestionSchedule['slots']>;
  /** The day's slots in full, as stored in answers. */
  selectedDaySlots: readonly string[];
  onChangeSelectedDaySlots: (slots: readonly string[]) => void;
};

/** Picks the hours of one day. The picker uses a shorter format than answers do. */
export function TimePickerAdapter({
  slots,
  selectedDaySlots,
  onChangeSelectedDaySlots,
  interval,
  max,
  min,
}: TimePickerAdapterProps) {
  const { value, onChange, onApplyTemporalState } = useTemporalState({
    actualValue: selectedDaySlots,
    onApply: onChangeSelectedDaySlots,
  });
  const shown = Number(interval || 1) > 1 ? 'fullText' : 'start';
  const picked = slots.filter(({ fullText }) => value.includes(fullText));
  return (
    <DaySlotsPicker
      intervalLength={Number(interval || 0)}
      maxTime={Number(max || 0)}
      minTime={Number(min || 0)}
      customSlots={slots.map((slot) => slot[shown])}
      selectedSlots={picked.map((slot) => slot[shown])}
      onChange={(texts) =>
        onChange(slots.filter((slot) => texts.includes(slot[shown])).map(({ fullText }) => fullText))
      }
      onSubmit={onApplyTemporalState}
      onSubmitAnyTime={() => onChangeSelectedDaySlots([])}
      disabled={value.join() === selectedDaySlots.join()}
    />
  );
}
