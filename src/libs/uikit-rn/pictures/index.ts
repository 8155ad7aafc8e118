// Pictures as image sources. The originals are the `.svg` files in this folder. `npm run pictures` converts them to
// `.png`, and generates `index.web.ts` for browsers.
export { default as BrokenVaseImage } from './brokenVase.png';
export { default as DogImage } from './dog.png';
export { default as EmptyListingImage } from './emptyListing.png';
export { default as GearImage } from './gear.png';
export { default as SadManImage } from './sadMan.png';
export { default as ToolsImage } from './tools.png';
