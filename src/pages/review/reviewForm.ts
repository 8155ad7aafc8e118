import { createContextStore } from '@core/contextStore';
import type { WrittenReviewData } from '@entities/review';
import type { SelectedFile } from '@libs/files';
import type { RateMark } from '@libs/uikit-rn';

/** A photo that the server has. */
export type ReviewFormFile = { _id: string; url: string; urlOriginal: string };

type ReviewFormState = {
  /** What the customer has chosen on this screen, or on the one below it. */
  rating?: RateMark;
  /** The mark of the review that is being changed. */
  writtenRating?: RateMark;
  text: string;
  price?: number;
  /** Photos that are being uploaded. */
  unloadedFiles: readonly SelectedFile[];
  loadedFiles: readonly ReviewFormFile[];
  showTextError: boolean;
  /**
   * Whether the form has what the customer wrote before. Until then they can only give a mark: anything else would
   * replace the old review unseen.
   */
  isFilled: boolean;
};

const emptyForm: ReviewFormState = {
  text: '',
  unloadedFiles: [],
  loadedFiles: [],
  showTextError: false,
  isFilled: false,
};

const withWritten = (form: ReviewFormState, review: WrittenReviewData | null): ReviewFormState => ({
  ...form,
  writtenRating: review?.veltoMark ?? undefined,
  text: review?.text ?? '',
  price: review?.price?.value,
  loadedFiles: review?.files.map(({ _id, uri, urlOriginal }) => ({ _id, url: uri, urlOriginal })) ?? [],
});

/** `cached` may be out of date. */
export const startForm = (rating?: RateMark, cached: WrittenReviewData | null = null): ReviewFormState =>
  withWritten({ ...emptyForm, rating }, cached);

/** Takes the review as the server has it now, and nothing later: by then the customer has changed it. */
export const fillForm = (form: ReviewFormState, review: WrittenReviewData | null): ReviewFormState =>
  form.isFilled ? form : { ...withWritten(form, review), isFilled: true };

export const selectRating = ({ rating, writtenRating }: ReviewFormState): RateMark | undefined =>
  rating ?? writtenRating;

/** The state of the whole form, whose fields render only when their own part changes. */
export const ReviewDataContext = createContextStore<ReviewFormState>('ReviewDataContext');
