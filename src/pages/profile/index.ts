export { createProfileAboutYourselfStack } from './about/createProfileAboutYourselfStack';
export { createProfileMainStack } from './createProfileMainStack';
export { createProfileGeoStack } from './geo/createProfileGeoStack';
export { createProfileInfoListStack } from './information/createProfileInfoListStack';
export {
  createProfileMediaGalleryStack,
  createProfileMediaStack,
  createProfileReviewGalleryStack,
} from './media/createMediaStacks';
export {
  createProfileServicePriceStack,
  createProfileServicesPriceListStack,
} from './prices/createPriceStacks';
export { createComplainAboutReviewStack } from './reviews/complaint/createComplainAboutReviewStack';
export { createProfileReviewsListStack } from './reviews/createProfileReviewsListStack';
