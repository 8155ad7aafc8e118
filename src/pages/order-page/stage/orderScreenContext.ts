import { createContextStore } from '@core/contextStore';
import type { LogFetcher } from '@core/logger';
import type { useChatSupportNavigate } from '@entities/support';
import type { OrderScreenRenderValues } from './useOrderScreenRenderCalc';
import type { useOrderScreenStageCalc } from './useOrderScreenStageCalc';

/** `fromSection` is where the sheet was opened from. */
export type ListingSheet = { visible: boolean; fromSection: string };

/** The state and measurements of an order's screen. The order's data is in its store. */
export type OrderScreenContextValue = {
  stage: ReturnType<typeof useOrderScreenStageCalc>;
  render: OrderScreenRenderValues;
  router: {
    goToComplainAboutProfile: (profileId: string) => void;
    goToChatSupport: ReturnType<typeof useChatSupportNavigate>;
  };
  /** Add the order to each of the screen's log entries. */
  logFetchers: LogFetcher[];
  shared: { initTitle?: string; viewsCount?: number; repliesCount?: number };
  /** The sheet with all suitable specialists. */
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
