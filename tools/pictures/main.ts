// npm run pictures: writes the kit's picture files from the drawings beside them and from its icons.
import { mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { launchChromium, readyChromium } from '../../tests/chromium';
import { bundleScript, root } from '../expo';

const folder = `${root}src/libs/uikit-rn/pictures`;
const script = `${root}dist/pictures/icons.js`;

mkdirSync(`${root}dist/pictures`, { recursive: true });
await bundleScript('tools/pictures/icons.tsx', 'web', script);
readyChromium();
const browser = await launchChromium();

for (const scale of [1, 2, 3]) {
  const page = await browser.newPage({ deviceScaleFactor: scale });
  const suffix = scale > 1 ? `@${scale}x.png` : '.png';

  await page.setContent('<div id="root"></div>');
  await page.addScriptTag({ path: script });
  for (const icon of await page.locator('[id^=icon]').all()) {
    const path = `${folder}/${await icon.getAttribute('id')}${suffix}`;
    await icon.locator('svg').screenshot({ path, omitBackground: true });
  }

  for (const drawing of readdirSync(folder).filter((name) => name.endsWith('.svg'))) {
    await page.setContent(readFileSync(`${folder}/${drawing}`, 'utf8'));
    const path = `${folder}/${drawing.replace('.svg', suffix)}`;
    await page.locator('svg').screenshot({ path, omitBackground: true });
  }
}
await browser.close();
