/** The server's types of badges. "great" is a trust badge, and the others are regular ones. */
export const BADGE_TYPE = {
  GREAT: 'great',
  GUARANTEE: 'guarantee',
  CONTRACT: 'contract',
  VERIFIED: 'verified',
  UNVERIFIED: 'unverified',
  CERTIFICATION: 'certification',
} as const;

export type ProfileBadge = {
  /** One of `BADGE_TYPE`, "uncertified", or a newer type. */
  type: string | null;
  text: string | null;
  description?: string | null;
};

type Badges = readonly (ProfileBadge | null)[] | null;
type Badged = { badges?: Badges; trustBadges?: Badges };

const typesOf = (badges?: Badges): string[] => (badges ?? []).flatMap((badge) => badge?.type || []);

/** The types of a specialist's badges, as analytics calls them. */
export const getBadgesList = ({ badges, trustBadges }: Badged): string[] => [
  ...typesOf(badges),
  ...typesOf(trustBadges).map((type) => (type === BADGE_TYPE.GREAT ? 'highly_praised' : type)),
];
