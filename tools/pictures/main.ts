// npm run pictures: writes the kit's picture files from the drawings beside them and from its icons.
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { launchChromium, readyChromium } from '../../tests/chromium';
import { bundleScript, root } from '../expo';

const folder = `${root}src/libs/uikit-rn/pictures`;
const script = `${root}dist/pictures/icons.js`;

const drawings = readdirSync(folder)
  .filter((name) => name.endsWith('.svg'))
  .map((file) => ({ name: file.replace('.svg', ''), svg: readFileSync(`${folder}/${file}`, 'utf8').trim() }));

const capitalize = (name: string) => name[0]!.toUpperCase() + name.slice(1);
const sizeOf = (svg: string) => /width="(\d+)" height="(\d+)"/.exec(svg)!.slice(1);

/** A browser gets the drawings inside the script: it could not load a picture that says that the network is gone. */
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
writeFileSync(`${folder}/index.web.ts`, `// Written by \`npm run pictures\`.${sources.join('')}`);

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

  for (const { name, svg } of drawings) {
    await page.setContent(svg);
    await page.locator('svg').screenshot({ path: `${folder}/${name}${suffix}`, omitBackground: true });
  }
}
await browser.close();
