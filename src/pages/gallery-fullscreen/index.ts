export { createGalleryFullscreenStack } from './createGalleryFullscreenStack';
