import type { RateMark } from '@libs/uikit-rn';
import type { ReviewNode } from './reviewsList';

/** A review in the form that components display. */
export type ReviewItemProps = {
  id: string;
  authorName: string;
  date: string;
  mark: RateMark | '';
  reviewText: string;
  /** Formatted by the server. */
  orderPrice?: string;
  services?: ReviewNode['services'];
  /** The specialist's answer. */
  reply?: string | null;
  photos?: { urlPreview: string | null; urlOriginal: string | null }[];
};

export const prepareReviewItemProps = (review: ReviewNode): ReviewItemProps => ({
  id: review.id ?? '',
  authorName: review.author ?? '',
  date: review.date?.relativeDate ?? '',
  mark: (review.mark ?? '') as RateMark | '',
  reviewText: review.text ?? '',
  orderPrice: review.price || undefined,
  services: review.services,
  reply: review.reply,
  photos: review.oFiles ?? undefined,
});
