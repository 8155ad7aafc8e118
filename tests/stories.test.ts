// The stories about new features, with real touches and a clock controlled by the test.
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import type { Stand } from '../stand/stand';
import { drag, swipe } from './finger';
import { onPhone } from './phone';

/** The progress of each story, in per cent. */
const progress = (page: Page) =>
  page.getByTestId('StoryProgress').evaluateAll((bars) =>
    bars.map((bar) => {
      const track = bar.parentElement!.getBoundingClientRect();
      return Math.round((100 * (bar.getBoundingClientRect().right - track.left)) / track.width);
    }),
  );

type StoryEvent = { event_name: string; event_data: { from_section: string; page_number: number } };

const storyEvents = ({ received }: Stand) =>
  (received.events as StoryEvent[])
    .filter(
      ({ event_name, event_data }) =>
        /stories/.test(event_name) && event_data.from_section === 'onboarding_banner',
    )
    .map(
      ({ event_name, event_data }) =>
        `${event_name.replace('vovero_stories_', '')} ${event_data.page_number}`,
    );

onPhone.extend({ isSignedIn: true })(
  'the stories turn by themselves, rest under a finger, and tell how they were left',
  async ({ page, stand }) => {
    stand.world.customers[0]!.isFromFormerApp = true;
    stand.world.orders = [];
    await page.clock.install();
    await page.reload();
    await page.getByText('Что нового?').click();
    await page.getByText('Показываем то').waitFor();
    await page.clock.runFor(2000);

    const lift = await drag(page, { x: 300, from: 400, to: 402, ms: 50 });
    await page.clock.runFor(600);
    const held = await progress(page);
    await page.clock.runFor(10_000);
    expect(await progress(page)).toEqual(held);
    await lift();
    await page.clock.runFor(1000);
    const [first = 0, ...others] = await progress(page);
    expect(first - held[0]!).toBeGreaterThan(10); // of 7.5 seconds
    expect(others).toEqual([0, 0, 0]);

    for (const story of [0, 1, 2, 3]) {
      await expect.poll(async () => (await progress(page))[story]).toBeGreaterThan(0);
      await page.clock.runFor(7500);
    }
    await page.getByText('Делаем Велто').waitFor();
    expect(await progress(page)).toEqual([100, 100, 100, 100]);
    await swipe(page, { x: 300, from: 200, to: 700, ms: 200 });
    await page.clock.runFor(1000);
    await page.getByRole('button', { name: 'Закрыть' }).click();
    await page.clock.runFor(10_000);
    await expect
      .poll(() => storyEvents(stand))
      .toEqual(['shown 1', 'shown 2', 'shown 3', 'shown 4', 'canceled 4']);
    expect(await page.getByText('Делаем Велто').count()).toBe(0);
  },
);
