// Swiping through slides.
import { expect } from 'vitest';
import { swipe } from './finger';
import { onPhone } from './phone';

const withSlides = onPhone.extend({ web: 'dist/kit', path: '/?show=Carousel.Ten' });

withSlides('a swipe moves the slides by one, however quick it is', async ({ page }) => {
  const shown = () => page.getByRole('slider').getAttribute('aria-valuetext');
  for (const [from, to, slide] of [
    [330, 60, 2],
    [250, 170, 2], // too short to count
    [250, 100, 3],
    [60, 330, 2],
  ] as const) {
    await swipe(page, { y: 90, from, to, ms: 150 });
    await expect.poll(shown).toBe(`${slide} из 10`);
  }
});
