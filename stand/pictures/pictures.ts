// Serves pictures, and files uploaded by the app.
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { renderAsync } from '@resvg/resvg-js';
import type { Reply } from '../reply';
import type { World } from '../world';
import { drawFace } from './faces';
import { drawPlace, drawTile } from './map';
import { drawWork, isWork } from './works';

// Any web page can ask for a picture. A huge one would end the stand, and so would a photo that is a mere strip.
const largestMap = { width: 650, height: 450 };
const widestPhoto = 4096;
const within = (least: number, value: number, most: number) => Math.min(Math.max(least, value), most);
const numbers = (text: string | null) => (text ?? '').split(',').map(Number);
const svg = (body: string): Reply => ({ type: 'image/svg+xml', body });
const png = (body: Buffer): Reply => ({ type: 'image/png', body });
const noText = { font: { loadSystemFonts: false } }; // otherwise, each picture reads all of this computer's fonts
/** For photos, which the app shows in an `Image`. On phones, that doesn't understand SVG. */
const photo = async (drawing: string) => png((await renderAsync(drawing, noText)).asPng());

/** Smaller versions of chat photos have a suffix in their address. Here, they are the same as the full ones. */
const withoutSize = ({ href }: URL) => new URL(href.replace(/-ppage\d+\.jpg$/, ''));

export async function pictureAt(url: URL, { files }: World): Promise<Reply | undefined> {
  const { pathname, searchParams } = withoutSize(url);
  const [folder, ...names] = pathname
    .slice(1)
    .replace(/\.\w+$/, '')
    .split('/');
  const [one, two, three] = names.map(Number);
  if (folder === 'tiles') return png(drawTile(one!, two!, three!));
  if (folder === '1.x') {
    const [lon = 0, lat = 0] = numbers(searchParams.get('ll'));
    const [wide = Infinity, high = Infinity] = numbers(searchParams.get('size'));
    const [width, height] = [Math.min(wide, largestMap.width), Math.min(high, largestMap.height)];
    return png(drawPlace(lon, lat, Number(searchParams.get('z')), width, height));
  }
  if (pathname.startsWith('/pictures/faces/')) return photo(drawFace(two!));
  const work = names[1] ?? '';
  if (pathname.startsWith('/pictures/works/') && isWork(work)) {
    const width = within(1, Number(searchParams.get('width')) || 600, widestPhoto);
    const height = Number(searchParams.get('height')) || Math.round(width * 0.75);
    return photo(drawWork(work, Number(searchParams.get('n')), width, within(width / 2, height, width * 2)));
  }
  const tile = /^\/pictures\/tiles\/(\w+)\.svg$/.exec(pathname)?.[1];
  if (tile) return svg(await readFile(join(import.meta.dirname, 'tiles', `${tile}.svg`), 'utf8'));
  const file = files.get(pathname);
  return file && { type: file.type, body: new Uint8Array(await file.arrayBuffer()) };
}
