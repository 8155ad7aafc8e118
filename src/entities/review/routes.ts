import type { SCREENS } from '@libs/navigation';
import type { RateMark } from '@libs/uikit-rn';

/** What a review says beyond its rating. */
export type ReviewDraft = {
  text: string;
  /** What the job cost. */
  price?: number;
  /** Photos that have been uploaded. */
  files: readonly { _id: string; url: string; urlOriginal: string }[];
};

export type ReviewScreenParams = {
  /** The order's review link. */
  url: string;
  /** The rating that the customer has just given on the previous screen. */
  rating?: RateMark;
  fromSection?: string;
  /** What the customer had written when their session ended. */
  draft?: ReviewDraft;
};

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.ORDER.REVIEW]: ReviewScreenParams;
  }
}
