import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInvokeOnce, useMount, usePersistCallback } from '@core/hooks';
import {
  orderOncePublishedSelector,
  type OrderSimpleStatus,
  useWasOrderOncePublishedQuery,
} from '@entities/order';
import { DOMAINS, NODE_METHODS } from '@features/wizard';
import { type ScreenProps, SCREENS, useHasOpened, useVeltoRoute } from '@libs/navigation';
import { Coverable, showToast, useStatusBarStyle } from '@libs/uikit-rn';
import { orderGotUpdates, type PublishOrderError } from '../data';
import { useSummaryData } from '../data/useSummaryData';
import { EditTitle, useEditTitleConnectedWithAnalytics } from '../edit-title';
import { useNKDropdownActions } from '../menu/useNKDropdownActions';
import { Provider } from '../Provider';
import { NkErrorPublishSheet } from '../publishing/NkErrorPublishSheet';
import { useAnalyticsEvent } from '../summaryAnalytics';
import { SummaryContainer } from '../SummaryContainer';
import { useChosenSpec } from '../useChosenSpec';
import { useRefresh } from '../useRefresh';
import { useSharedHandlers } from '../useSharedHandlers';
import { useUploadNkFiles } from '../useUploadPhotos';
import { GoToOrderButton } from './GoToOrderButton';
import { useBackHardwareButton } from './useBackHardwareButton';
import { useCloseSummary } from './useCloseSummary';

export type SummaryNkRouteParams = {
  orderId: string;
  /** The order's title, until the server provides it. */
  term?: string | null;
  city?: { id?: string | null } | null;
  /** The questionnaire that the order was created with, until the server provides it. */
  sessionId?: string | null;
  isPublishToBo?: boolean;
  orderStatus?: OrderSimpleStatus;
  orderStatusDescription?: string | null;
  isBoostedRecently?: boolean;
  isAppointedSpecBanned?: boolean;
};

declare module '@libs/navigation/routeParams' {
  interface RouteParams {
    [SCREENS.SUMMARY.NK]: SummaryNkRouteParams;
  }
}

type Props = ScreenProps<typeof SCREENS.SUMMARY.NK>;

/**
 * The summary of an existing order. If a link opens another order on this screen, the first one is closed in the
 * usual way.
 */
export function OrderSummary({ navigation }: Props) {
  const { params } = useVeltoRoute<typeof SCREENS.SUMMARY.NK>();
  const hasOpened = useHasOpened();
  return <SummaryOfOrder key={params.orderId} route={params} navigation={navigation} hasOpened={hasOpened} />;
}

type SummaryOfOrderProps = Props & { route: SummaryNkRouteParams; hasOpened: boolean };

function SummaryOfOrder({ navigation, route, hasOpened }: SummaryOfOrderProps) {
  const { orderId, term } = route;
  const summary = useSummaryData({ extraQueryKey: orderId, initialTerm: term, hasOpened });
  const { blocks, errors, errorsShown, onShowErrors, onHideErrors, title, queryKey, editingEnabled } =
    summary;
  const { isLoading, isFetching, unknownErrorOccured, editingDisabledErrorText } = summary;
  const domain = summary.domain ?? DOMAINS.VOVERO_ORDER_UPDATE;
  const sessionId = summary.sessionId || route.sessionId || '';
  const chosenSpec = useChosenSpec({ profileIdFromBack: summary.chosenProfileId });
  const { data: wasOncePublished, isFetched } = useWasOrderOncePublishedQuery(
    { orderId },
    { select: orderOncePublishedSelector },
  );
  const showChosenSpec = !wasOncePublished && !route.isPublishToBo;
  const titleHeightRef = useRef(0);

  const uploadLatePhotos = useUploadNkFiles({ blocks, orderId, sessionId: summary.sessionId, domain });
  const updateSummaryWithVars = usePersistCallback(async () => {
    const answer = await summary.updateSummary({
      input: { method: NODE_METHODS.TYPES.RESUME, domain, orderId, searchTerm: term },
    });
    uploadLatePhotos(answer?.summaryVoverO?.blocks);
    if (orderGotUpdates(answer?.summaryVoverO?.events)) showToast('Обновили информацию в заказе');
  });
  const { trackAnalyticsEventAction } = useAnalyticsEvent({
    sessionId,
    domain,
    summaryRouteParams: { city: route.city, orderId },
  });
  useMount(() => {
    void updateSummaryWithVars();
    return () => trackAnalyticsEventAction({ name: 'summary_closed' });
  });
  useCloseSummary({ sessionId, orderId });
  useStatusBarStyle({ barStyle: 'light-content', backgroundColor: 'transparent' });

  const { summaryCanBeRefreshed, onWizardOpened, onAllDataSaved } = useRefresh(updateSummaryWithVars);
  const nonInteractive =
    isLoading || isFetching || (blocks.length === 0 && !unknownErrorOccured) || !summaryCanBeRefreshed;

  const wereErrorsTold = useRef(false);
  useEffect(() => {
    if (errors.length === 0 || wereErrorsTold.current || nonInteractive) return;
    wereErrorsTold.current = true;
    onShowErrors();
    showToast('Заполните обязательные поля, чтобы сохранить изменения в заказе');
  }, [errors, nonInteractive, onShowErrors]);

  const [publishError] = summary.publishOrderErrors;
  const hasPublishError = Boolean(publishError?.header && publishError.text);
  const [closedError, setClosedError] = useState<PublishOrderError>();
  const isPublishErrorShown = hasPublishError && publishError !== closedError;

  const openOrder = (titleHeight?: number) =>
    navigation.replace(SCREENS.ORDER.DETAIL_NO_SHARED_ELEMENT, {
      orderId,
      wizardSessionId: sessionId,
      titleHeight,
    });
  const goBackToOrderScreen = () => openOrder(titleHeightRef.current);
  const goBackOnce = useInvokeOnce(goBackToOrderScreen);
  const { handleTitleEdited } = useSharedHandlers({
    updateSummaryWithVars,
    updateTitleInCache: summary.updateTitleInCache,
  });
  const editing = useEditTitleConnectedWithAnalytics({
    title,
    sessionId,
    orderId: Number(orderId) || null,
    editingDisabled: editingEnabled === false,
    editingDisabledErrorText,
    unknownErrorOccuredAtSummaryUpdate: unknownErrorOccured,
    onEdited: handleTitleEdited,
    registerEvent: trackAnalyticsEventAction,
  });
  const { showEditTitlePage } = editing;
  useBackHardwareButton({ showEditTitlePage, goBackToOrderScreen });
  const menuActions = useNKDropdownActions({
    onEditTitleMenuClicked: editing.onEditTitleMenuClicked,
    onGoToOffers: () => openOrder(),
    sessionId,
    chosenSpec: showChosenSpec ? chosenSpec : undefined,
    canEditTitle: Boolean(editingEnabled),
  });

  return (
    <View style={styles.screen}>
      <Provider
        titleHeightRef={titleHeightRef}
        summaryOrderTransitionProgress={1}
        unknownErrorOccuredAtSummaryUpdate={unknownErrorOccured}
        canEdit={editingEnabled}
        isOncePublishedFetched={isFetched}
        {...{ domain, showChosenSpec, chosenSpec, editingDisabledErrorText }}
        orderStatus={route.orderStatus}
        orderStatusDescription={route.orderStatusDescription}
        isBoostedRecently={route.isBoostedRecently}
        isAppointedSpecBanned={route.isAppointedSpecBanned}
      >
        <Coverable isCovered={isPublishErrorShown || showEditTitlePage} style={styles.screen}>
          <SummaryContainer
            {...{ blocks, errors, errorsShown, onHideErrors, sessionId, title, queryKey, nonInteractive }}
            {...{ hasOpened, menuActions, onAllDataSaved, onWizardOpened }}
            titleTheme="created"
            domainForWizard={domain}
            blockStyle={styles.aboveBar}
            onMenuActionsShow={() => trackAnalyticsEventAction({ name: 'summary_menu_shown' })}
            onRetrySummaryUpdate={() => void updateSummaryWithVars()}
            onOpenEditingTitle={editing.onTitleClicked}
          />
        </Coverable>
        {showEditTitlePage && (
          <EditTitle
            currentTitle={title}
            editing={editing}
            analyticsEventAction={trackAnalyticsEventAction}
          />
        )}
        {isPublishErrorShown ? (
          <NkErrorPublishSheet
            header={publishError?.header ?? ''}
            text={publishError?.text ?? ''}
            onClosed={() => setClosedError(publishError)}
          />
        ) : (
          !showEditTitlePage && <GoToOrderButton onPress={goBackOnce} />
        )}
      </Provider>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, aboveBar: { marginBottom: 100 } });
