// Picking days by touch, in different time zones.
import { expect } from 'vitest';
import { onPhone } from './phone';

const withCalendar = onPhone.extend({ web: 'dist/kit', path: '/?show=Calendar.FromAndTo' });

withCalendar.for(['America/New_York', 'Europe/Moscow', 'Pacific/Kiritimati'])(
  "%s: a range is picked across a month's end",
  async (timezoneId, { page }) => {
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Emulation.setTimezoneOverride', { timezoneId });
    await page.clock.setFixedTime('2026-10-31T09:30:00Z'); // the following night, clocks go back in New York
    await page.reload();
    const day = (name: string) => page.getByRole('button', { name });

    await day('Сегодня, суббота, 31 октября').first().tap();
    await page.getByRole('button', { name: 'Следующий месяц' }).last().tap();
    await day('понедельник, 2 ноября').tap();
    expect(await page.getByRole('status').textContent()).toBe('С 31 октября по 2 ноября');

    await page.getByRole('button', { name: 'Следующий месяц' }).first().tap();
    const picked = day('понедельник, 2 ноября');
    expect(await picked.last().getAttribute('aria-pressed')).toBe('true');
    expect(await day('вторник, 3 ноября').first().isDisabled()).toBe(true); // the last day can't be before the first
  },
);
