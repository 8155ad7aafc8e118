import { createContext, type ReactNode, type RefObject, useMemo } from 'react';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import type { WizardDomainsEnum } from '@contract/inputs.generated';
import { useSelectFields } from '@core/hooks';
import { useRequired } from '@core/requiredContext';
import type { OrderSimpleStatus } from '@entities/order';
import type { ChosenSpec } from '@entities/profile';

export type SummaryCommonParams = {
  domain?: WizardDomainsEnum;
  canEdit: boolean;
  chosenSpec?: ChosenSpec | null;
  /** Whether the header may show the chosen specialist instead of the order's status. */
  showChosenSpec: boolean;
  orderStatus?: OrderSimpleStatus | null;
  orderStatusDescription?: string | null;
  isAppointedSpecBanned?: boolean;
  /** Whether we know if the order has ever been published. */
  isOncePublishedFetched: boolean;
  isBoostedRecently?: boolean;
  unknownErrorOccuredAtSummaryUpdate?: boolean;
  /** The reason why the order can't be edited. */
  editingDisabledErrorText?: string | null;
};

/**
 * `titleProgress` is how far the header has changed from the style of a draft (0) to that of a created order (1).
 */
const OrderSummaryTransitionContext = createContext<{ titleProgress: SharedValue<number> } | null>(null);
/** `titleHeight` is the title's last measured height, for screens that show it in the same place. */
const SummaryLayoutContext = createContext<{ titleHeight: RefObject<number> } | null>(null);
const SummaryCommonParamsContext = createContext<SummaryCommonParams | null>(null);

type ProviderProps = Partial<SummaryCommonParams> & {
  titleHeightRef: RefObject<number>;
  /** The initial value of `titleProgress`. */
  summaryOrderTransitionProgress?: number;
  children: ReactNode;
};

const commonFields: readonly (keyof SummaryCommonParams)[] = [
  'domain',
  'canEdit',
  'chosenSpec',
  'showChosenSpec',
  'orderStatus',
  'orderStatusDescription',
  'isAppointedSpecBanned',
  'isOncePublishedFetched',
  'isBoostedRecently',
  'unknownErrorOccuredAtSummaryUpdate',
  'editingDisabledErrorText',
];

/** Data shared by the parts of a summary. */
export function Provider({
  titleHeightRef,
  summaryOrderTransitionProgress = 0,
  children,
  canEdit = true,
  showChosenSpec = true,
  isOncePublishedFetched = true,
  ...others
}: ProviderProps) {
  const titleProgress = useSharedValue(summaryOrderTransitionProgress);
  const transition = useMemo(() => ({ titleProgress }), [titleProgress]);
  const layout = useMemo(() => ({ titleHeight: titleHeightRef }), [titleHeightRef]);
  const given = { canEdit, showChosenSpec, isOncePublishedFetched, ...others };
  const commonParams = useSelectFields<SummaryCommonParams, keyof SummaryCommonParams>(given, commonFields);
  return (
    <OrderSummaryTransitionContext value={transition}>
      <SummaryLayoutContext value={layout}>
        <SummaryCommonParamsContext value={commonParams}>{children}</SummaryCommonParamsContext>
      </SummaryLayoutContext>
    </OrderSummaryTransitionContext>
  );
}

export const useSummaryOrderTransitionData = () =>
  useRequired(OrderSummaryTransitionContext, 'Empty OrderSummaryTransitionContext');

export const useSummaryLayoutData = () => useRequired(SummaryLayoutContext, 'Empty SummaryLayoutContext');

export const useSummaryCommonParams = () =>
  useRequired(SummaryCommonParamsContext, 'Empty SummaryCommonParamsContext');
