export { useAlbumImagesQuery } from './api/AlbumImages.generated';
export { useJoinProfileToMsngrMutation } from './api/JoinProfileToMsngr.generated';
export {
  type ListingProfileAvatarsBeforeOrderQuery,
  type ListingProfilesBeforeOrderQueryVariables,
  useInfiniteListingProfilesBeforeOrderQuery,
  useInfiniteListingProfilesQuery,
  useListingProfileAvatarsBeforeOrderQuery,
  useListingProfilesBeforeOrderQuery,
  useListingProfilesQuery,
} from './api/ListingProfiles.generated';
export { useSimpleProfileQuery, useSimpleProfileWithOrderFieldsQuery } from './api/SimpleProfile.generated';
export { BADGE_TYPE, getBadgesList, type ProfileBadge } from './badges';
export {
  addComplainAboutProfileListener,
  addProfileIdWithComplain,
  filterProfilesWithComplain,
  onComplainAboutProfile,
  removeComplainAboutProfileListener,
} from './complaints/complainedProfiles';
export { useFilterProfilesWithComplain } from './complaints/useFilterProfilesWithComplain';
export type { FullProfile, ProfilePricePhoto } from './fullProfile';
export { type ListingProfileGeoGroup, selectListingProfileGeoGroup } from './geoGroups';
export {
  type ListingPriceList,
  type ListingProfilesPage,
  selectListingProfilesBeforeOrder,
  selectListingProfilesTotalCount,
  selectListingProfilesWithTotalCount,
} from './listingProfiles';
export {
  getListingVeerAnalyticsData,
  type ListingAnalyticsInfo,
  profileAnalyticsFetcher,
  type VeerAnalyticsInfo,
} from './profileAnalytics';
export { type ProfileBlocksInfo, useProfileBlocksInfo } from './profileBlocks';
export type { ComplainAboutReviewParams, ProfileMainParams, ProfileMeeting } from './routes';
export { type ChosenSpec, selectSimpleProfile, selectSimpleProfileWithOrderFields } from './simpleProfile';
export { useGetProfileQuery, useFullProfile } from './useFullProfile';
export { useProfilesAvatar } from './useProfilesAvatar';
export { useProfilesServices } from './useProfilesServices';
export { Bubble, BubbleContent, BubbleTitle } from './widgets/Bubble';
export {
  type ListedProfile,
  ListingCard,
  listingCardArguments,
  type OnListingCardPress,
} from './widgets/ListingCard';
export { ListingCardGeo } from './widgets/ListingCardGeo';
export { ListingCardIndicators } from './widgets/ListingCardIndicators';
export { ListingCardPricesTree } from './widgets/ListingCardPricesTree';
export { ProfileHead } from './widgets/ProfileHead';
export { ProfileHeadActions } from './widgets/ProfileHeadActions';
export { ProfileInfoListItem } from './widgets/ProfileInfoListItem';
export { RateAndReviews } from './widgets/RateAndReviews';
export { SpecialistCard } from './widgets/SpecialistCard';
export { reviewsText } from './widgets/specialistTexts';
export { Station } from './widgets/Station';
export { TypingIndicator } from './widgets/TypingIndicator';
