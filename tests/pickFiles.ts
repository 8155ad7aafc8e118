import type { Page } from 'playwright-core';

type PickedFile = { name: string; mimeType: string; buffer: Buffer };

/** `open` must open the browser's file dialog. */
export async function pickFiles(page: Page, open: () => Promise<unknown>, files: PickedFile | PickedFile[]) {
  const chooser = page.waitForEvent('filechooser');
  await open();
  await (await chooser).setFiles(files);
}

/** A picture drawn by the stand. */
export async function aPicture({ url }: { url: string }, name: string): Promise<PickedFile> {
  const picture = await fetch(`${url}/1.x/?ll=37.6,55.7&size=650,450&z=14&l=map`);
  return { name, mimeType: 'image/png', buffer: Buffer.from(await picture.arrayBuffer()) };
}
