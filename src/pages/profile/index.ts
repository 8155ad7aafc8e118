export { AboutYourselfLayoutBlock } from './about/AboutYourselfLayoutBlock';
export { AboutYourselfPreview } from './about/AboutYourselfPreview';
export { createProfileAboutYourselfStack } from './about/createProfileAboutYourselfStack';
export { Actions } from './blocks/Actions';
export { BlockWithAllReviewButton } from './blocks/BlockWithAllReviewButton';
export { EmptyReviews } from './blocks/EmptyReviews';
export { createProfileMainStack } from './createProfileMainStack';
export { createProfileGeoStack } from './geo/createProfileGeoStack';
export { GeoProfile } from './geo/GeoProfile';
export { GeoProfilePlaceIcon } from './geo/GeoProfilePlaceIcon';
export { getFirstGeoMetroCoordinates, getGeoMetroCoordinates } from './geo/places';
export { FirstLoadSkeleton as Skeleton } from './header/FirstLoadSkeleton';
export { Header } from './header/Header';
export { MiniHeader } from './header/MiniHeader';
export { Name } from './header/Name';
export { createProfileInfoListStack } from './information/createProfileInfoListStack';
export { Documents } from './information/Documents';
export { Experience } from './information/Experience';
export { InfoBlockPreview } from './information/InfoBlockPreview';
export { MoreAdditionalInfo } from './information/MoreAdditionalInfo';
export { ProfileFullInformation } from './information/ProfileFullInformation';
export {
  createProfileMediaGalleryStack,
  createProfileMediaStack,
  createProfileReviewGalleryStack,
} from './media/createMediaStacks';
export { MediaBlock } from './media/MediaBlock';
export { ProfileContextMenu } from './menu/ProfileContextMenu';
export {
  createProfileServicePriceStack,
  createProfileServicesPriceListStack,
} from './prices/createPriceStacks';
export { Prices } from './prices/Prices';
export { createComplainAboutReviewStack } from './reviews/complaint/createComplainAboutReviewStack';
export { createProfileReviewsListStack } from './reviews/createProfileReviewsListStack';
export { ReviewsListHeader } from './reviews/ReviewsListHeader';
