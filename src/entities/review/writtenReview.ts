import { resolveUrlWithoutProtocol } from '@core/endpoints';
import type { RateMark } from '@libs/uikit-rn';
import type { ReviewByHashQuery, ReviewFragmentFragment } from './api/ReviewByHash.generated';

/** The review that the customer wrote about an order's specialist. */
export type WrittenReviewData = {
  _id: string;
  status?: number;
  /** Why the review isn't visible yet. Empty if it is. */
  statusText: string;
  text: string;
  veltoMark: RateMark | null;
  /** `currency` is empty if it is unknown. */
  price: { value: number; currency: string } | null;
  /**
   * Also contains photos that can't be shown, because changing the review removes those that aren't sent back. `uri`
   * is the address of a preview, if there is one.
   */
  files: { _id: string; uri: string; urlOriginal: string; width: number; height: number }[];
};

const PUBLISHED = new Set([-4, 5, 10]);
const AWAITS_SPECIALIST = new Set([-1, -2, -3]);

function describeStatus(status: number): string {
  if (PUBLISHED.has(status)) return '';
  return AWAITS_SPECIALIST.has(status) ? 'Ожидание отзыва специалиста' : 'На модерации';
}

const toPrice = ({ reviewPrice }: ReviewFragmentFragment): WrittenReviewData['price'] =>
  reviewPrice?.value ? { value: reviewPrice.value, currency: reviewPrice.currency?.symbol ?? '' } : null;

const toFiles = ({ oFiles }: ReviewFragmentFragment): WrittenReviewData['files'] =>
  (oFiles ?? []).filter(Boolean).map(({ _id, urlPreview, urlOriginal }) => ({
    _id,
    uri: resolveUrlWithoutProtocol(urlPreview || urlOriginal),
    urlOriginal: resolveUrlWithoutProtocol(urlOriginal),
    width: 200,
    height: 200,
  }));

export function selectReviewByHash({ reviewByHash: review }: ReviewByHashQuery): WrittenReviewData | null {
  if (!review) return null;
  return {
    _id: review._id,
    status: review.status || undefined,
    statusText: describeStatus(review.status ?? 0),
    text: review.text ?? '',
    veltoMark: review.veltoMark as RateMark | null,
    price: toPrice(review),
    files: toFiles(review),
  };
}
