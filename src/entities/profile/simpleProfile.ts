import { resolveUrlWithoutProtocol } from '@core/endpoints';
import type {
  SimpleProfileFragmentFragment,
  SimpleProfileQuery,
  SimpleProfileWithOrderFieldsQuery,
} from './api/SimpleProfile.generated';

type Person = {
  id: string;
  name: string | null;
  shortName: string | null;
  isOnline: boolean;
  onlineStatusText: string;
  avatar: string | null;
};

/** The specialist an order is for. */
export type ChosenSpec = { id: string; name?: string | null; avatarUrl?: string | null };

/** The most important facts about a specialist. */
export type SimpleProfile = Person & {
  /** A decimal number with a comma. */
  averageReviewsRank: string | null;
  reviewsCount: number | null;
};

/** A specialist, with their role in one order. */
export type SimpleProfileWithOrderFields = Person & {
  isRefusedOrder: boolean;
  isChosenForOrder: boolean;
  /** The specialist has replied. */
  hasZayavkaForOrder: boolean;
};

const toPerson = ({ _id, name, shortName, avatar, onlineStatus }: SimpleProfileFragmentFragment): Person => ({
  id: _id,
  name,
  shortName,
  isOnline: onlineStatus?.status === 'ONLINE',
  onlineStatusText: onlineStatus?.text ?? '',
  avatar: resolveUrlWithoutProtocol(avatar) || null,
});

export function selectSimpleProfile(answer: SimpleProfileQuery | undefined): SimpleProfile | null {
  const profile = answer?.profiles?.[0];
  if (!profile) return null;
  return {
    ...toPerson(profile),
    averageReviewsRank: profile.averageReviewsRank || null,
    reviewsCount: profile.reviewsCount,
  };
}

export function selectSimpleProfileWithOrderFields(
  answer: SimpleProfileWithOrderFieldsQuery | undefined,
): SimpleProfileWithOrderFields | null {
  const profile = answer?.profiles?.[0];
  if (!profile) return null;
  return {
    ...toPerson(profile),
    isRefusedOrder: Boolean(profile.isRefusedOrder),
    isChosenForOrder: Boolean(profile.isChosenForOrder),
    hasZayavkaForOrder: Boolean(profile.orderRelated?.hasZayavkaForOrder),
  };
}
