// Pictures as sources for an image. They are drawn in the `.svg` beside them; `npm run pictures` writes the `.png`,
// and `index.web.ts` for browsers.
export { default as BrokenVaseImage } from './brokenVase.png';
export { default as DogImage } from './dog.png';
export { default as EmptyListingImage } from './emptyListing.png';
export { default as GearImage } from './gear.png';
export { default as SadManImage } from './sadMan.png';
export { default as ToolsImage } from './tools.png';
