import type { SCREENS } from '@libs/navigation';
import type { RateMark } from '@libs/uikit-rn';

export type ReviewScreenParams = {
  /** The order's review link. */
  url: string;
  /** The rating that the customer has just given on the previous screen. */
  rating?: RateMark;
  fromSection?: string;
};

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.ORDER.REVIEW]: ReviewScreenParams;
  }
}
