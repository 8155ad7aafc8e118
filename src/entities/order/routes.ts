import type { SCREENS } from '@libs/navigation';

export type CancelPollScreenParams = {
  orderId: string;
  /** Where the customer decided to cancel. */
  fromSection: 'order' | 'chat' | 'order_management';
};

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.ORDER.CANCEL_POLL]: CancelPollScreenParams;
  }
}
