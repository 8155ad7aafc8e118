import { useState } from 'react';
import type { QuestionDateTime } from '../../model';
import type { Day } from '../date/days';
import { QuestionSheet, type SheetName } from '../QuestionSheet';
import { DaySlotsPicker } from '../schedule/DaySlotsPicker';
import { useTemporalState } from '../useTemporalState';
import { titlesOf } from './sheetTitles';
import { calculateTimePickerMinTime, SLOT_LENGTH } from './timeSlots';

type ContentProps = {
  day: Day | undefined;
  view: QuestionDateTime['view'];
  dateType: string | null | undefined;
  selectedTimeSlots: readonly string[];
  /** An empty list means any time. */
  onTimeChanged: (slots: readonly string[]) => void;
};

export const PickTime = ({ name, onTimeChanged, ...props }: ContentProps & { name: SheetName }) => (
  <QuestionSheet name={name}>
    {(close) => (
      <PickTimeBase
        key={props.day}
        {...props}
        onTimeChanged={(slots) => {
          close();
          onTimeChanged(slots);
        }}
      />
    )}
  </QuestionSheet>
);

function PickTimeBase({ day, view, dateType, selectedTimeSlots, onTimeChanged }: ContentProps) {
  const [minTime] = useState(() => calculateTimePickerMinTime(day, new Date()));
  const { value, onChange, onApplyTemporalState } = useTemporalState({
    actualValue: selectedTimeSlots,
    onApply: onTimeChanged,
  });
  return (
    <DaySlotsPicker
      title={view?.timePickText || titlesOf(dateType).time}
      intervalLength={SLOT_LENGTH}
      minTime={minTime}
      selectedSlots={[...value]}
      onChange={onChange}
      disabled={value.length === 0}
      onSubmit={onApplyTemporalState}
      onSubmitAnyTime={() => onTimeChanged([])}
    />
  );
}
