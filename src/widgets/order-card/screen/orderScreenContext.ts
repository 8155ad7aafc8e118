import { createContextStore } from '@core/contextStore';
import type { LogFetcher } from '@core/logger';
import type { useChatSupportNavigate } from '@entities/support';
import type { OrderScreenRenderValues } from './useOrderScreenRenderCalc';
import type { useOrderScreenStageCalc } from './useOrderScreenStageCalc';

/** `fromSection` is the place that opened the sheet. */
export type ListingSheet = { visible: boolean; fromSection: string };

/** What an order's screen decides and measures. What the server says of the order is in the order's store. */
export type OrderScreenContextValue = {
  stage: ReturnType<typeof useOrderScreenStageCalc>;
  render: OrderScreenRenderValues;
  router: {
    goToComplainAboutProfile: (profileId: string) => void;
    goToChatSupport: ReturnType<typeof useChatSupportNavigate>;
  };
  /** They tell each log entry of the screen which order it is about. */
  logFetchers: LogFetcher[];
  shared: { initTitle?: string; viewsCount?: number; repliesCount?: number };
  /** The sheet with all specialists who suit the order. */
  prigsAndListingBottomSheet: {
    settings: [settings: ListingSheet, setSettings: (settings: ListingSheet) => void];
  };
};

const { ValueProvider, usePart, useRefPart } = createContextStore<OrderScreenContextValue>(
  'OrderScreenContext',
  'Empty OrderScreenContext',
);

export const OrderScreenContextProvider = ValueProvider;
export const useOrderScreenContext = usePart;
export const useRefOrderScreenContext = useRefPart;
