import { expect, it } from 'vitest';
import { configureDateLibrary } from '@core/dates';
import { formatMessageTime } from './messageTime';

it('tells the hour of a message, and after a day its date', () => {
  configureDateLibrary();
  const now = new Date(2026, 4, 14, 12, 5).getTime();
  const hoursAgo = (hours: number) => formatMessageTime(new Date(now - hours * 3_600_000), now);
  expect([hoursAgo(3), hoursAgo(24), hoursAgo(25)]).toEqual(['09:05', '12:05', '13 мая']);
});
