import { type ComponentProps, useState } from 'react';
import { Typography } from '../text/Typography';
import { Calendar } from './Calendar';

const inDays = (days: number) => new Date(new Date().setDate(new Date().getDate() + days));

function Picked({ start, ...props }: Partial<ComponentProps<typeof Calendar>> & { start?: Date[] }) {
  const [days, setDays] = useState(start ?? []);
  return <Calendar {...props} selectedDays={days} onChange={setDays} />;
}

export const OneDay = () => <Picked start={[inDays(1)]} />;

export const SeveralDays = () => <Picked selectionMode="Multi" start={[inDays(1), inDays(3), inDays(10)]} />;

export const OfARange = () => <Picked minDate={inDays(-2)} maxDate={inDays(12)} />;

const written = (day?: Date) => day?.toLocaleDateString('ru', { day: 'numeric', month: 'long' }) ?? '…';

export function FromAndTo() {
  const [[from], setFrom] = useState<Date[]>([]);
  const [[to], setTo] = useState<Date[]>([]);
  return (
    <>
      <Calendar selectedDays={from ? [from] : []} maxDate={to} onChange={setFrom} />
      <Typography role="status">{`С ${written(from)} по ${written(to)}`}</Typography>
      <Calendar selectedDays={to ? [to] : []} minDate={from} onChange={setTo} />
    </>
  );
}
