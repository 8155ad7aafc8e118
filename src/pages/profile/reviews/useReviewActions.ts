import { useNavigation } from '@react-navigation/native';
import { type AnalyticsFetcher, registerEvent } from '@core/analytics';
import type { ComplainAboutReviewParams, FullProfile } from '@entities/profile';
import type { ReviewNode } from '@entities/review';
import { type Navigation, SCREENS } from '@libs/navigation';

type ReviewedSpecialist = Omit<ComplainAboutReviewParams, 'authorId'> & {
  /** Undefined until it has loaded. */
  profile?: Pick<FullProfile, 'avatar' | 'shortName'> | null;
  analyticsFetchers: AnalyticsFetcher[];
};

export type ReviewActions = ReturnType<typeof useReviewActions>;

export function useReviewActions({ profile, analyticsFetchers, ...meeting }: ReviewedSpecialist) {
  const navigation = useNavigation<Navigation>();
  return {
    /** `index` counts the photos visible in the review, so photos without an address are skipped here too. */
    openPhoto(review: ReviewNode, index: number) {
      registerEvent('prep_photo_review_clicked', { review_id: review.id }, analyticsFetchers);
      navigation.navigate(SCREENS.PROFILE.REVIEWS_GALLERY, {
        profileAvatarAndName: { avatar: profile?.avatar, name: profile?.shortName ?? '' },
        images: (review.oFiles ?? []).filter((photo) => photo?.urlPreview && photo.urlOriginal),
        reviewMark: review.mark ?? '',
        currentImageIndex: index,
      });
    },
    complain: (authorId: string) =>
      navigation.navigate(SCREENS.PROFILE.COMPLAIN_ABOUT_REVIEW, { ...meeting, authorId }),
  };
}
