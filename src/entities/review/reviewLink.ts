import { logger } from '@core/logger';

/** The contents of a link that lets a customer review a specialist. */
export type ReviewAuthLinkPayload = {
  profileId: string;
  orderId: string;
  /** Anyone who knows it can read and change the review. */
  hash: string;
};

const reportLink = (problem: string, link: string): null => {
  logger.error(
    { tags: ['#review'], event: { action: 'parseLinkData' } },
    `${problem} in authReviewLink ${link}`,
  );
  return null;
};

/** A link can be a path or a full address: `/profile/<id>/reviews/add/?o=<order>&hsh=<hash>`. */
export function getReviewAuthLinkPayload(link: string): ReviewAuthLinkPayload | null {
  const [, profileId, query] = /profile\/(.*)\/reviews\/add\/(.*)/.exec(link) ?? [];
  if (!profileId || !query) return reportLink('No profileId or query', link);

  const parameters = new URLSearchParams(query);
  const only = (name: string) => {
    const values = parameters.getAll(name);
    return values.length === 1 ? values[0] : undefined;
  };
  const hash = only('hsh');
  const orderId = only('o');
  return hash && orderId && Number(orderId)
    ? { profileId, hash, orderId }
    : reportLink('No hash or orderId', link);
}
