import type { InfiniteData } from '@tanstack/react-query';
import type { ClientReviewsQuery } from './api/ClientReviews.generated';

type Client = NonNullable<NonNullable<ClientReviewsQuery['me']>['client']>;
type Page = NonNullable<NonNullable<Client['reviewsOnClient']>['reviews']>;
type Entry = NonNullable<NonNullable<Page['reviewsOnClient']>[number]>;

/** A specialist's review of the customer. */
export type ReviewOnClient = Pick<
  Entry,
  'orderId' | 'comment' | 'mark' | 'orderStarted' | 'received' | 'tags'
> & {
  author: Partial<Omit<NonNullable<Entry['author']>, 'scores'>> & { scores: { score?: number | null } };
  client: Partial<Omit<NonNullable<Entry['client']>, 'gender'>>;
};

export type ReviewsOnClientPage = {
  cursorForward: string | null;
  hasNext: boolean;
  /** The total across all pages. */
  countAll: number;
  reviewsOnClient: ReviewOnClient[];
};

const EMPTY_PAGE: ReviewsOnClientPage = {
  cursorForward: null,
  hasNext: false,
  reviewsOnClient: [],
  countAll: 0,
};

function toReview(entry: Entry): ReviewOnClient {
  const { orderId, comment, mark, orderStarted, received, tags, author, client } = entry;
  return {
    orderId,
    comment,
    mark,
    orderStarted,
    received,
    tags,
    author: {
      score: author?.score,
      fullName: author?.fullName,
      name: author?.name,
      shortName: author?.shortName,
      scores: { score: author?.scores?.score },
    },
    client: { id: client?.id, name: client?.name, phone: client?.phone, email: client?.email },
  };
}

function toPage({ me }: ClientReviewsQuery): ReviewsOnClientPage {
  const summary = me?.client?.reviewsOnClient;
  const page = summary?.reviews;
  if (!page?.reviewsOnClient) return EMPTY_PAGE;
  return {
    cursorForward: page.cursorForward || null,
    hasNext: page.hasNext || false,
    countAll: summary?.count || 0,
    reviewsOnClient: page.reviewsOnClient.flatMap((entry) => (entry ? toReview(entry) : [])),
  };
}

export const selectReviewsOnClient = <Param>(
  data: InfiniteData<ClientReviewsQuery, Param>,
): InfiniteData<ReviewsOnClientPage, Param> => ({ ...data, pages: data.pages.map(toPage) });
