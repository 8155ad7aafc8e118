import { createContextStore } from '@core/contextStore';
import type { ReviewDraft, ReviewScreenParams, WrittenReviewData } from '@entities/review';
import type { SelectedFile } from '@libs/files';
import type { RateMark } from '@libs/uikit-rn';

/** A photo that has been uploaded. */
export type ReviewFormFile = ReviewDraft['files'][number];

type ReviewFormState = Omit<ReviewDraft, 'files'> & {
  /** The rating chosen on this screen or the previous one. */
  rating?: RateMark;
  /** The rating of the existing review. */
  writtenRating?: RateMark;
  /** The photos. Each selected file is replaced when it has been uploaded. */
  files: readonly (ReviewFormFile | SelectedFile)[];
  showTextError: boolean;
  /**
   * Whether the form contains the customer's existing review. Until then they can only give a rating, because
   * anything else would replace the old review unseen.
   */
  isFilled: boolean;
};

const emptyForm: ReviewFormState = {
  text: '',
  files: [],
  showTextError: false,
  isFilled: false,
};

const withWritten = (form: ReviewFormState, review: WrittenReviewData | null): ReviewFormState => ({
  ...form,
  writtenRating: review?.veltoMark ?? undefined,
  text: review?.text ?? '',
  price: review?.price?.value,
  files: review?.files.map(({ _id, uri, urlOriginal }) => ({ _id, url: uri, urlOriginal })) ?? [],
});

/** `cached` may be outdated. A draft already contains the existing review. */
export const startForm = (
  { rating, draft }: Pick<ReviewScreenParams, 'rating' | 'draft'>,
  cached: WrittenReviewData | null = null,
): ReviewFormState =>
  draft ? { ...emptyForm, rating, ...draft, isFilled: true } : withWritten({ ...emptyForm, rating }, cached);

/**
 * Fills the form once with the server's latest version of the review. Later versions are ignored, because the
 * customer may have changed the form by then.
 */
export const fillForm = (form: ReviewFormState, review: WrittenReviewData | null): ReviewFormState =>
  form.isFilled ? form : { ...withWritten(form, review), isFilled: true };

export const isUploaded = (file: ReviewFormFile | SelectedFile): file is ReviewFormFile => '_id' in file;

export const selectRating = ({ rating, writtenRating }: ReviewFormState): RateMark | undefined =>
  rating ?? writtenRating;

/** The form's state. Its fields only render when their own part changes. */
export const ReviewDataContext = createContextStore<ReviewFormState>('ReviewDataContext');
