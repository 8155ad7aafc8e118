// What a specialist's profile consists of.
export { AboutYourselfLayoutBlock } from '../about/AboutYourselfLayoutBlock';
export { AboutYourselfPreview } from '../about/AboutYourselfPreview';
export { FirstLoadSkeleton as Skeleton } from '../header/FirstLoadSkeleton';
export { Header } from '../header/Header';
export { MiniHeader } from '../header/MiniHeader';
export { Name } from '../header/Name';
export { Documents } from '../information/Documents';
export { Experience } from '../information/Experience';
export { InfoBlockPreview } from '../information/InfoBlockPreview';
export { MoreAdditionalInfo } from '../information/MoreAdditionalInfo';
export { ProfileFullInformation } from '../information/ProfileFullInformation';
export { MediaBlock } from '../media/MediaBlock';
export { ProfileContextMenu } from '../menu/ProfileContextMenu';
export { Prices } from '../prices/Prices';
export { ReviewsListHeader } from '../reviews/ReviewsListHeader';
export { Actions } from './Actions';
export { BlockWithAllReviewButton } from './BlockWithAllReviewButton';
export { EmptyReviews } from './EmptyReviews';
