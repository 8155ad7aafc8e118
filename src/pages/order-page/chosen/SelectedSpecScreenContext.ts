import { createContextStore } from '@core/contextStore';
import type { OrderScreenInfo } from '@entities/order';
import type { OrderScreenContextValue } from '../stage/orderScreenContext';
import {
  type ActionId,
  type SelectedSpecialistAnalyticsPayload,
  trackSelectedSpecialistActionClicked,
} from './chosenAnalytics';

export type SelectedSpecScreenContextValue = {
  orderId: string;
  /** The chosen specialist. */
  profile: NonNullable<OrderScreenInfo['appointedProfile']>;
  /** The ID of their chat about the order. */
  chatId?: string;
  isChatsFetched: boolean;
  /** The link for reviewing the job. */
  authReviewLink: string;
  analyticsPayload: SelectedSpecialistAnalyticsPayload;
  pservicesIds: string[];
  wizardSessionId?: string;
  logFetchers: OrderScreenContextValue['logFetchers'];
};

/** Data shared by the parts of the chosen specialist's block. */
const { ValueProvider, usePart } = createContextStore<SelectedSpecScreenContextValue>(
  'SelectedSpecScreenContext',
  'Empty SelectedSpecScreenContext',
);

export const SelectedSpecScreenProvider = ValueProvider;
export const useSelectedSpecialist = usePart;

/** Reports a press in the block. */
export function useTrackAction(): (actionId: ActionId) => void {
  const profileId = useSelectedSpecialist(({ profile }) => profile._id);
  const orderId = useSelectedSpecialist((block) => block.orderId);
  const analyticsPayload = useSelectedSpecialist((block) => block.analyticsPayload);
  return (actionId) =>
    trackSelectedSpecialistActionClicked({ ...analyticsPayload, profileId, orderId, actionId });
}
