// The "machinery": the specialists an order was sent to.
import { resolveUrlWithoutProtocol } from '@core/endpoints';
import type { MachineryItemFragmentFragment } from './api/OrderById.generated';
import { type OrderAnswer, selectOrder } from './order';

/**
 * What a specialist is doing with the order: "sent", "viewed", "viewing", "writing", or a state that the app
 * ignores.
 */
type MachineryStatus = string | null;

export type MachineryItemInfo = {
  status: MachineryStatus;
  /** Seconds. */
  statusChangeTime: number | null;
  /** The server sent the order to this specialist automatically. */
  hasInvitationFromVeer: boolean | null;
  statusText: string | undefined;
  profileId: string;
  profileName: string | null;
  profileShortName: string | null;
  profileAvatar: string;
  isOnline: boolean;
  isBanned: boolean | null;
  /** When the specialist was last online, in words. */
  profileStatus: string | null | undefined;
  profileIsVerified: boolean | null;
  profileGender: MachineryItemFragmentFragment['profile']['gender'];
  profileAverageReviewsRank: string | null;
  profileReviewsCount: number | null;
  profileIsChosenForOrder: boolean;
  profileIsRefusedOrder: boolean;
  /** The specialist has replied. */
  profileHasZayavkaForOrder: boolean;
};

const prigStatusTexts: Record<string, { masculine: string; feminine: string }> = {
  sent: { masculine: 'получил', feminine: 'получила' },
  viewed: { masculine: 'просмотрел', feminine: 'просмотрела' },
  viewing: { masculine: 'изучает', feminine: 'изучает' },
  writing: { masculine: 'изучает', feminine: 'изучает' },
};

export const getPrigStatusText = (status: MachineryStatus, gender?: string | null): string | undefined =>
  prigStatusTexts[status ?? '']?.[gender === 'FEMALE' ? 'feminine' : 'masculine'];

function toMachineryItemInfo({ profile, ...item }: MachineryItemFragmentFragment): MachineryItemInfo {
  return {
    status: item.status,
    statusChangeTime: item.statusChangeTime,
    hasInvitationFromVeer: item.hasInvitationFromVeer,
    statusText: getPrigStatusText(item.status, profile.gender),
    profileId: profile._id,
    profileName: profile.abbreviatedName,
    profileShortName: profile.shortName,
    profileAvatar: resolveUrlWithoutProtocol(profile.avatar),
    isOnline: profile.onlineStatus?.status === 'ONLINE',
    isBanned: profile.isBanned,
    profileStatus: profile.onlineStatus?.text,
    profileIsVerified: profile.isVrf,
    profileGender: profile.gender,
    profileAverageReviewsRank: profile.averageReviewsRank,
    profileReviewsCount: profile.reviewsCount,
    profileIsChosenForOrder: Boolean(profile.isChosenForOrder),
    profileIsRefusedOrder: Boolean(profile.isRefusedOrder),
    profileHasZayavkaForOrder: Boolean(profile.orderRelated?.hasZayavkaForOrder),
  };
}

export const selectMachineryItems = (answer: OrderAnswer): { machineryItems: MachineryItemInfo[] } => ({
  machineryItems: (selectOrder(answer)?.machineryItems ?? []).map(toMachineryItemInfo),
});

/** Keyed by specialist ID. A plain object, because the query then keeps unchanged entries as the same objects. */
export const selectMachineryItemsMap = (answer: OrderAnswer): Record<string, MachineryItemInfo> =>
  Object.fromEntries(selectMachineryItems(answer).machineryItems.map((item) => [item.profileId, item]));

export const selectMachineryStatus = (answer: OrderAnswer): string | null =>
  selectOrder(answer)?.machineryStatus ?? 'PREPARING';
