import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { FadeIn, FadeOut } from 'react-native-reanimated';
import type { WizardDomainsEnum } from '@contract/inputs.generated';
import { useMount, usePersistCallback } from '@core/hooks';
import { type ChosenSpec, useListingProfileAvatarsBeforeOrderQuery } from '@entities/profile';
import { DOMAINS, NODE_METHODS } from '@features/wizard';
import { type ScreenProps, SCREENS, useHasOpened, useVeltoRoute } from '@libs/navigation';
import { Coverable, useStatusBarStyle } from '@libs/uikit-rn';
import { PROFILES_ROW_QUERY_KEY } from '../constants';
import { orderOnlyForChosenSpec, type Summary } from '../data';
import { useSummaryData } from '../data/useSummaryData';
import { EditTitle, useEditTitleConnectedWithAnalytics } from '../edit-title';
import { DEFAULT_ACTIVE_CREATE_BUTTON_HEIGHT } from '../layout';
import { useUKDropdownActions } from '../menu/useUKDropdownActions';
import { Provider } from '../Provider';
import { CreateOrder, type OrderCreateStatus } from '../publishing';
import { DraftReminder } from '../reminders/DraftReminder';
import { OrderExistsReminder } from '../reminders/OrderExistsReminder';
import { useDraft } from '../reminders/useDraft';
import { useOrderExists } from '../reminders/useOrderExists';
import { useAnalyticsEvent } from '../summaryAnalytics';
import { SummaryContainer } from '../SummaryContainer';
import { useAutoOpenWizard } from '../useAutoOpenWizard';
import { useChosenSpec } from '../useChosenSpec';
import { useOpenWizard } from '../useOpenWizard';
import { useRefresh } from '../useRefresh';
import { useSharedHandlers } from '../useSharedHandlers';
import { useReturnToSummary } from './useReturnToSummary';
import { useUKHandlers } from './useUKHandlers';

export type SummaryUkRouteParams = {
  pserviceId?: string | number;
  /** The search text, which is also the title until the server provides one. */
  term?: string;
  city?: { id?: string | null } | null;
  fromSection?: string;
  chosenSpec?: ChosenSpec;
  /** An existing session to continue. */
  sessionData?: { sessionId: string; domain?: WizardDomainsEnum };
  /** If false, the questionnaire doesn't open automatically. */
  openPlayerAtOnce?: boolean;
  /** The customer was signed out on this summary, and has signed in again. */
  isReturn?: boolean;
};

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.SUMMARY.UK]: SummaryUkRouteParams | undefined;
  }
}

type SummaryRequest = { createNewSummarySession?: boolean; draftSessionId?: string };

/** Loads pictures of specialists who could do the job. Nothing waits for them. */
function usePrefetchedFaces(geoCityId: string) {
  const queryClient = useQueryClient();
  useMount(() => () => queryClient.removeQueries({ queryKey: [PROFILES_ROW_QUERY_KEY] }));
  return (options: Summary['options']) => {
    if (!options?.sessionId) return;
    const pserviceId = Number(options.pserviceId);
    void queryClient.prefetchQuery({
      queryKey: [PROFILES_ROW_QUERY_KEY],
      queryFn: useListingProfileAvatarsBeforeOrderQuery.fetcher({
        geoCityId,
        pserviceId,
        wizardInput: { answers: [], pserviceId, wizardSession: options.sessionId, projectId: '' },
        wizardSessionId: options.sessionId,
      }),
      staleTime: 0,
      retry: false, // those who read them have no function for a retry
    });
  };
}

/** The summary of a new order, before it is published. */
export function UKSummary({ navigation }: ScreenProps<typeof SCREENS.SUMMARY.UK>) {
  const { key, params: route = {} } = useVeltoRoute<typeof SCREENS.SUMMARY.UK>();
  const { term, city, fromSection, sessionData, openPlayerAtOnce = true } = route;
  const hasOpened = useHasOpened();
  const summary = useSummaryData({ extraQueryKey: key, isNew: true, initialTerm: term, hasOpened });
  const { errors, errorsShown, onShowErrors, onHideErrors, title, queryKey } = summary;
  const { isLoading, isFetching, unknownErrorOccured } = summary;
  const sessionId = summary.sessionId || sessionData?.sessionId || '';
  const domain = summary.domain ?? sessionData?.domain ?? DOMAINS.VOVERO;
  const pserviceId = summary.pserviceId || route.pserviceId || undefined;
  const chosenSpec = useChosenSpec({
    chosenSpecFromRoute: route.chosenSpec,
    profileIdFromBack: summary.chosenProfileId,
  });
  const [contentLayoutHeight, setContentLayoutHeight] = useState(0);
  const [orderCreateStatus, setOrderCreateStatus] = useState<OrderCreateStatus>('idle');
  const titleHeightRef = useRef(0);
  const isUpdating = isLoading || isFetching;

  const prefetchFaces = usePrefetchedFaces(city?.id || 'msk');
  /** The draft that the customer continues. Until it has loaded, every new attempt must ask for it. */
  const chosenDraft = useRef<string>(undefined);
  const updateSummaryWithVars = usePersistCallback(
    async ({ createNewSummarySession, draftSessionId: chosen }: SummaryRequest = {}) => {
      const draftSessionId = chosen ?? chosenDraft.current;
      chosenDraft.current = draftSessionId;
      const { RESUME, START } = NODE_METHODS.TYPES;
      const answer = await summary.updateSummary({
        input: {
          sessionId: draftSessionId ?? sessionId,
          forceNew: createNewSummarySession,
          method: sessionId ? RESUME : START,
          domain,
          serviceId: pserviceId === undefined ? undefined : `${pserviceId}`,
          searchTerm: term,
          chosenProfileId: chosenSpec?.id,
        },
      });
      if (answer) chosenDraft.current = undefined;
      prefetchFaces(answer?.summaryVoverO?.options ?? null);
    },
  );

  const { trackAnalyticsEventAction, trackPublishClicked } = useAnalyticsEvent({
    sessionId,
    domain,
    summaryRouteParams: { pserviceId, city, fromSection },
  });
  useMount(() => {
    void updateSummaryWithVars();
    return () => trackAnalyticsEventAction({ name: 'summary_closed' });
  });
  useStatusBarStyle({ barStyle: 'dark-content', backgroundColor: 'transparent' });

  const { blocks, hasWentOnWithOldSession, onDraftAction, ...draft } = useDraft({
    blocks: summary.blocks,
    trackAnalyticsEventAction,
    updateSummaryWithVars,
  });
  const { isOrderExists, onOrderExistsAction } = useOrderExists({
    events: summary.events,
    createNewOrder: () => updateSummaryWithVars({ createNewSummarySession: true }),
  });
  // Until the next summary has come, the last one may offer a draft that the customer has already decided against.
  const draftData = isUpdating || unknownErrorOccured ? undefined : draft.draftData;
  const isReminderOpen = isOrderExists || draftData !== undefined;

  const { summaryCanBeRefreshed, onAllDataSaved, ...refresh } = useRefresh(updateSummaryWithVars);
  const wasWizardOpenedRef = useRef(route.isReturn ?? false);
  const onWizardOpened = usePersistCallback(() => {
    wasWizardOpenedRef.current = true;
    refresh.onWizardOpened();
  });
  useAutoOpenWizard({
    pserviceId,
    blocks,
    openPlayer: openPlayerAtOnce && !hasWentOnWithOldSession && !isReminderOpen,
    isSummaryUpdating: isUpdating || unknownErrorOccured, // the questionnaire would cover the failure
    wasOpenedRef: wasWizardOpenedRef,
    openWizard: useOpenWizard({ sessionId, domain, onWizardOpened, onAllDataSaved }),
  });

  const stopReturning = useReturnToSummary({ route, sessionId, domain, title });
  const handlers = useUKHandlers({
    blocks,
    errors,
    sessionId,
    domain,
    onShowErrors,
    updateSummaryWithVars,
    trackAnalyticsEventAction,
  });
  const { isToggleChanging } = handlers;
  const nonInteractive =
    !isToggleChanging &&
    (isUpdating || (blocks.length === 0 && !unknownErrorOccured) || !summaryCanBeRefreshed);
  const { handleTitleEdited } = useSharedHandlers({
    updateSummaryWithVars,
    updateTitleInCache: summary.updateTitleInCache,
  });
  const editing = useEditTitleConnectedWithAnalytics({
    title,
    sessionId,
    unknownErrorOccuredAtSummaryUpdate: unknownErrorOccured,
    onEdited: handleTitleEdited,
    registerEvent: trackAnalyticsEventAction,
  });
  const menuActions = useUKDropdownActions({
    blocks,
    chosenSpec,
    sessionId,
    onEditTitleMenuClicked: editing.onEditTitleMenuClicked,
    trackAnalyticsEventAction,
  });

  return (
    <View
      style={styles.screen}
      pointerEvents={isUpdating || isToggleChanging || !summaryCanBeRefreshed ? 'none' : 'auto'}
    >
      <Provider
        chosenSpec={chosenSpec}
        titleHeightRef={titleHeightRef}
        domain={domain}
        unknownErrorOccuredAtSummaryUpdate={unknownErrorOccured}
      >
        <Coverable isCovered={isReminderOpen || editing.showEditTitlePage} style={styles.content}>
          <SummaryContainer
            {...{ blocks, errors, errorsShown, onHideErrors, sessionId, title, queryKey, nonInteractive }}
            {...{ hasOpened, menuActions, onAllDataSaved, onWizardOpened }}
            titleTheme={orderCreateStatus === 'success' ? 'created' : 'draft'}
            domainForWizard={domain}
            anyPopupOpened={isReminderOpen}
            blockStyle={blocks.length > 0 && styles.aboveButton}
            setContentHeight={setContentLayoutHeight}
            onMenuActionsShow={handlers.handleOpenMenuActions}
            onRetrySummaryUpdate={handlers.handleRetrySummaryUpdate}
            onToggleBlockChanged={(change) => void handlers.handleToggleBlockChanged(change)}
            onOpenEditingTitle={editing.onTitleClicked}
          />
          {blocks.length > 0 && !editing.showEditTitlePage && (
            <CreateOrder
              {...{ contentLayoutHeight, sessionId, setOrderCreateStatus, title, titleHeightRef }}
              orderForChosenSpec={chosenSpec !== undefined && orderOnlyForChosenSpec(blocks)}
              orderButtonState={summary.orderButtonState}
              onPressDisabledCreateButton={handlers.handlePressDisabledCreateButton}
              onOrderCreationStarted={handlers.handleOrderCreationStarted}
              onOrderCreated={(orderId) => {
                stopReturning();
                handlers.handleOrderCreated(orderId);
              }}
              onOrderCreationFailed={handlers.handleOrderCreationFailed}
              onErrorPublishGoToMainScreenButtonClick={handlers.handleErrorPublishGoToMainScreenButtonClick}
              onErrorPublishGoToSupportScreenButtonClick={
                handlers.handleErrorPublishGoToSupportScreenButtonClick
              }
              trackPublishClicked={trackPublishClicked}
            />
          )}
        </Coverable>
        {editing.showEditTitlePage && (
          <EditTitle
            currentTitle={title}
            editing={editing}
            analyticsEventAction={trackAnalyticsEventAction}
            entering={FadeIn.duration(250)}
            exiting={FadeOut.duration(250)}
          />
        )}
        {isOrderExists && (
          <OrderExistsReminder
            onGoWithCleanStart={() => onOrderExistsAction({ openOrder: false })}
            onGoToExistsOrder={() => onOrderExistsAction({ openOrder: true })}
          />
        )}
        {!isOrderExists && draftData && (
          <DraftReminder
            contents={draftData.contents}
            analyticsEventAction={trackAnalyticsEventAction}
            onGoWithCleanStart={() => onDraftAction({ startNew: true })}
            onGoWithDraft={() => {
              navigation.setParams({ chosenSpec: undefined });
              onDraftAction({ startNew: false });
            }}
          />
        )}
      </Provider>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    // Otherwise, browsers scroll the screen to show the whole curtain when it is reached with the Tab key.
    ...(Platform.OS === 'web' && { overflow: 'clip' as ViewStyle['overflow'] }),
  },
  content: { flex: 1 },
  aboveButton: { marginBottom: DEFAULT_ACTIVE_CREATE_BUTTON_HEIGHT },
});
