import { useMutation } from '@tanstack/react-query';
import type { MutationOptions } from '@core/gql/operationHooks';
import type { ClientInfo } from '@entities/client';
import type { RateMark } from '@libs/uikit-rn';
import {
  type CreateReviewMutation,
  type CreateReviewMutationVariables,
  useCreateReviewMutation,
} from './api/CreateReview.generated';

export type CreateReviewParams = {
  client: Pick<ClientInfo, 'name' | 'phone' | 'email'>;
  profile: { _id: string; name: string | null };
  orderId: string;
  text?: string;
  /** What the job cost. */
  price?: number;
  /** IDs of uploaded photos. */
  fileIds: string[];
  /** The hash from the review link. */
  authReviewHash: string;
  rating: RateMark;
};

/** The server expects ten grades from 0 to 10. The first is the rating, and the others aren't used. */
const MARK_TO_VALUE_MAP: Record<RateMark, number> = {
  '1': 0,
  '2': 1,
  '3': 3,
  '4': 6,
  '5': 9,
  '5+': 10,
};

const toVariables = ({
  client,
  profile,
  orderId,
  text,
  price,
  fileIds,
  authReviewHash,
  rating,
}: CreateReviewParams): CreateReviewMutationVariables => ({
  grades: [MARK_TO_VALUE_MAP[rating], 0, 0, 0, 0, 0, 0, 0, 0, 0],
  text: text ?? '',
  profileId: profile._id,
  profileName: profile.name,
  orderId,
  name: client.name,
  email: client.email,
  phone: client.phone,
  oFileIds: fileIds,
  hash: authReviewHash,
  price,
  pricePublic: Boolean(price),
  isShowedOrderWorksStarted: false,
});

const mutationKey = useCreateReviewMutation.getKey();

/** Sends a review. It replaces any earlier one for the same order. */
export const useCreateReview = <Context = unknown>(
  options?: MutationOptions<CreateReviewMutation, CreateReviewParams, Context>,
) =>
  useMutation({
    ...options,
    mutationKey,
    mutationFn: (params: CreateReviewParams) => useCreateReviewMutation.fetcher(toVariables(params))(),
  });
