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
  price: { value: number; currency: string } | null;
  /** `uri` is the address of a preview. */
  files: { _id: string; uri: string; urlOriginal: string; width: number; height: number }[];
};

const PUBLISHED = new Set([-4, 5, 10]);
const AWAITS_SPECIALIST = new Set([-1, -2, -3]);

function describeStatus(status: number): string {
  if (PUBLISHED.has(status)) return '';
  return AWAITS_SPECIALIST.has(status) ? 'Ожидание отзыва специалиста' : 'На модерации';
}

function toPrice({ reviewPrice }: ReviewFragmentFragment): WrittenReviewData['price'] {
  const value = reviewPrice?.value;
  const currency = reviewPrice?.currency?.symbol;
  return value && currency ? { value, currency } : null;
}

const toFiles = ({ oFiles }: ReviewFragmentFragment): WrittenReviewData['files'] =>
  (oFiles ?? []).flatMap((file) =>
    file?.urlPreview
      ? {
          _id: file._id,
          uri: resolveUrlWithoutProtocol(file.urlPreview),
          urlOriginal: resolveUrlWithoutProtocol(file.urlOriginal),
          width: 200,
          height: 200,
        }
      : [],
  );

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
