import type { ListingAnalyticsInfo, VeerAnalyticsInfo } from '@entities/profile';
import type { SCREENS } from '@libs/navigation';
import type { BannedProfile } from './banned/useBannedProfileObserver';
import type { OrderReply } from './reply';

type Specialist = OrderReply['profile'];

export type OrderChatRouteParams = {
  orderId: string;
  chatId: string;
  fromSection?: string;
  /** Asks the customer whether to delete the chat. */
  isOpenDeleteBottomSheet?: boolean;
  veerAnalyticsInfo?: VeerAnalyticsInfo;
  listingAnalyticsInfo?: ListingAnalyticsInfo;
  /** What the previous screen already knows. Shown until the chat has loaded. */
  fallbackProfile?: Pick<
    Specialist,
    'id' | 'name' | 'shortName' | 'reviewsCount' | 'isBanned' | 'isVerified'
  > &
    Partial<Pick<Specialist, 'avatar' | 'model'>>;
};

export type BannedProfileOrderBottomSheetParams = {
  orderId: string;
  profile: BannedProfile;
  onlineStatusText: string | null;
  fromSection: string;
};

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.ORDER.CHAT]: OrderChatRouteParams;
    [SCREENS.ORDER.BAN_PROFILE]: BannedProfileOrderBottomSheetParams;
  }
}
