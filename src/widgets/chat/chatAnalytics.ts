import type { RefObject } from 'react';
import { registerEvent } from '@core/analytics';
import {
  getListingVeerAnalyticsData,
  type ListingAnalyticsInfo,
  type VeerAnalyticsInfo,
} from '@entities/profile';

/** The event data for a chat with a specialist about an order. */
export type PrepChatAnalyticsPayload = {
  type: 'prepChat';
  profileId: string;
  orderId: string;
  /** Where the chat was opened from. Unknown if it was a link. */
  fromSection?: string;
  /** Unread messages in the order's other chats. */
  chatUnreadCount: number;
  /** Whether this specialist is chosen for the order. */
  prepHasNazn: boolean;
  /** Whether any specialist is. */
  orderHasNazn: boolean;
  zId: string | null;
  gityId: string | null;
  prepHasPhoto: boolean;
  prepReviewsCount: number;
  prepOnlineStatus: string | null;
  veerAnalyticsInfo?: VeerAnalyticsInfo;
  listingAnalyticsInfo?: ListingAnalyticsInfo;
};

/** The same for the support chat. */
export type AdminChatAnalyticsPayload = {
  type: 'adminChat';
  orderId?: string;
  fromSection?: string;
  zId?: string | null;
  gityId?: string | null;
};

export type ChatAnalyticsPayload = PrepChatAnalyticsPayload | AdminChatAnalyticsPayload;

/** Kept up to date by the chat's screen. Empty until its data has loaded; no events are sent before that. */
export type ChatAnalyticsPayloadRef = RefObject<ChatAnalyticsPayload | undefined>;

const keys = {
  profileId: 'prep_id',
  orderId: 'order_id',
  actionId: 'action_id',
  fromSection: 'from_section',
  prepHasPhoto: 'prep_has_photo',
  prepOnlineStatus: 'prep_online_status',
  prepReviewsCount: 'prep_reviews_count',
  zId: 'seamless_z_id',
  gityId: 'seamless_gity_id',
  chatUnreadCount: 'chat_unread_count',
  prepHasNazn: 'prep_has_nazn',
  orderHasNazn: 'order_has_nazn',
} as const;
type Field = keyof typeof keys;
type Facts = Partial<Record<Field, unknown>>;

/** Omits unknown fields. A value that is known to be missing is sent as null. */
const dataOf = (facts: Facts, fields: readonly Field[]) =>
  Object.fromEntries(
    fields.filter((field) => facts[field] !== undefined).map((field) => [keys[field], facts[field]]),
  );

const tracker =
  <Payload extends Facts>(name: string, ...fields: (Field & keyof Payload)[]) =>
  (payload: Payload): void =>
    registerEvent(name, dataOf(payload, fields));

type Prep = PrepChatAnalyticsPayload;
type Admin = AdminChatAnalyticsPayload;
const city = ['zId', 'gityId'] as const;
const sentToPrep = ['profileId', 'orderId', 'prepHasPhoto', 'prepOnlineStatus', ...city] as const;

export const trackPagePrepChatShown = tracker<Prep>(
  'page_prep_chat_shown',
  'profileId',
  'orderId',
  'fromSection',
  'prepHasPhoto',
  'prepReviewsCount',
  ...city,
  'chatUnreadCount',
  'prepHasNazn',
  'prepOnlineStatus',
  'orderHasNazn',
);

export const trackPrepChatActionClicked = ({
  veerAnalyticsInfo,
  listingAnalyticsInfo,
  ...payload
}: Prep & { actionId: string }): void =>
  registerEvent('prep_action_clicked', {
    ...dataOf(payload, [
      'profileId',
      'orderId',
      'actionId',
      'fromSection',
      'prepHasPhoto',
      'prepOnlineStatus',
      'prepReviewsCount',
      ...city,
    ]),
    ...getListingVeerAnalyticsData(veerAnalyticsInfo, listingAnalyticsInfo),
  });

export const trackPrepChatMenuShown = tracker<
  Pick<Prep, 'profileId' | 'orderId' | 'chatUnreadCount' | 'prepHasNazn' | 'orderHasNazn'>
>('prep_chat_menu_shown', 'profileId', 'orderId', 'chatUnreadCount', 'prepHasNazn', 'orderHasNazn');

export const trackPrepChatMessageSent = tracker<Prep>('prep_chat_message_sent', ...sentToPrep);
export const trackPrepChatUploadPhotoSuccess = tracker<Prep>('prep_chat_upload_photo_success', ...sentToPrep);

export const trackPageAdminChatShown = tracker<Admin>(
  'page_admin_chat_shown',
  'orderId',
  'fromSection',
  ...city,
);
export const trackAdminChatActionClicked = tracker<Pick<Admin, 'type' | 'orderId'> & { actionId: string }>(
  'admin_chat_action_clicked',
  'orderId',
  'actionId',
);
export const trackAdminChatMessageSent = tracker<Admin>('admin_chat_message_sent', 'orderId', ...city);
export const trackAdminChatUploadPhotoSuccess = tracker<Admin>(
  'admin_chat_upload_photo_success',
  'orderId',
  ...city,
);
