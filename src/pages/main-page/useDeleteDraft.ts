import { useSetSessionHideForMobileAppBlocksMutation } from '@features/wizard';
import { showFailure, showToast } from '@libs/uikit-rn';
import { useInvalidateMainScreenQuery } from './mainBlocksQuery';
import { trackHomeOrderDraftDismissed } from './trackers';

type Draft = { sessionId: string; pserviceId: string | null };

/** `onFailed` must show the draft's card again, because it has already disappeared. */
export function useDeleteDraft(onFailed: () => void): (draft: Draft) => void {
  const fetchAgain = useInvalidateMainScreenQuery();
  const { mutate: hide } = useSetSessionHideForMobileAppBlocksMutation({
    onSuccess() {
      void fetchAgain();
      showToast('Черновик удалён');
    },
    onError() {
      showFailure();
      onFailed();
    },
  });
  return ({ sessionId, pserviceId }) => {
    hide({ input: { sessionId } });
    trackHomeOrderDraftDismissed({
      wizard_session_id: sessionId,
      wizard_start_pservice_id: pserviceId || null,
    });
  };
}
