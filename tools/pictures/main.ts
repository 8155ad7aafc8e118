// npm run pictures: generates picture files from the drawings next to them, and from some of the kit's icons. Those
// in `host` are for the phone itself, which only needs one size.
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename } from 'node:path';
import { launchChromium, readyChromium } from '../../tests/chromium';
import { bundleScript, root } from '../expo';

const kit = `${root}src/libs/uikit-rn/pictures`;
const script = `${root}dist/pictures/icons.js`;

const drawingsBelow = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.svg'))
    .map((file) => `${folder}/${file.replace('.svg', '')}`)
    .map((path) => ({ path, name: basename(path), svg: readFileSync(`${path}.svg`, 'utf8').trim() }));
const drawings = drawingsBelow(kit);

const capitalize = (name: string) => name[0]!.toUpperCase() + name.slice(1);
const sizeOf = (svg: string) => /width="(\d+)" height="(\d+)"/.exec(svg)!.slice(1);

/**
 * For browsers, the drawings are part of the script, because a picture that says there is no network could not be
 * loaded.
 */
const sources = drawings.map(({ name, svg }) => {
  const [width, height] = sizeOf(svg);
  return `
export const ${capitalize(name)}Image = {
  uri: '${`data:image/svg+xml,${encodeURIComponent(svg)}`.replaceAll("'", '%27')}',
  width: ${width},
  height: ${height},
};
`;
});
writeFileSync(`${kit}/index.web.ts`, `// Written by \`npm run pictures\`.${sources.join('')}`);

mkdirSync(`${root}dist/pictures`, { recursive: true });
await bundleScript('tools/pictures/icons.tsx', 'web', script);
readyChromium();
const browser = await launchChromium();

for (const scale of [1, 2, 3]) {
  const page = await browser.newPage({ deviceScaleFactor: scale });
  const suffix = scale > 1 ? `@${scale}x.png` : '.png';

  await page.setContent('<div id="root"></div>');
  await page.addScriptTag({ path: script });
  const icons = page.locator('[id^=icon]');
  await icons.first().waitFor();
  for (const icon of await icons.all()) {
    const path = `${kit}/${await icon.getAttribute('id')}${suffix}`;
    await icon.locator('svg').screenshot({ path, omitBackground: true });
  }

  for (const { path, svg } of drawingsBelow(`${root}src`)) {
    await page.setContent(svg);
    await page.locator('svg').screenshot({ path: `${path}${suffix}`, omitBackground: true });
  }
}
const page = await browser.newPage();
for (const { path, svg } of drawingsBelow(`${root}host`)) {
  await page.setContent(svg);
  await page.locator('svg').screenshot({ path: `${path}.png`, omitBackground: true });
}
await browser.close();
