import { type ComponentProps, useState } from 'react';
import { TimePicker } from './TimePicker';

function Picked(props: Partial<ComponentProps<typeof TimePicker>>) {
  const [slots, setSlots] = useState(props.selectedSlots ?? []);
  return <TimePicker {...props} selectedSlots={slots} onChange={setSlots} />;
}

export const Hours = () => <Picked minTime={9} maxTime={18} selectedSlots={['10:00', '14:00']} />;

export const Intervals = () => (
  <Picked minTime={8} maxTime={22} intervalLength={2} selectedSlots={['10:00-12:00']} />
);

export const OwnSlots = () => <Picked customSlots={['Утром', 'Днём', 'Вечером', 'Ночью', 'Всегда']} />;
