import type { SCREENS } from '@libs/navigation';
import type { RateMark } from '@libs/uikit-rn';

export type ReviewScreenParams = {
  /** The order's review link. */
  url: string;
  /** The mark that the customer has just given on the screen below. */
  rating?: RateMark;
  fromSection?: string;
};

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.ORDER.REVIEW]: ReviewScreenParams;
  }
}
