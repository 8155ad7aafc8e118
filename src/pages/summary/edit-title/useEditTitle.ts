import { useState } from 'react';
import { GqlError } from '@core/network';
import { showFailure } from '@libs/uikit-rn';
import { useCheckForbiddenServices } from '@widgets/tolm';
import { SPECIFIED_FAILURE, type TrackSummaryEvent, UNSPECIFIED_FAILURE } from '../summaryAnalytics';
import { useSaveSummaryTitleMutation } from './saveTitle';

const NOT_SAVED = 'Что-то пошло не так, попробуйте еще раз';

type TitleEdited = { oldTitle: string; newTitle: string };
type TitleEditFailed = TitleEdited & { error: string; reason: 'forbidden' | 'unspecified' };

type EditTitleOptions = {
  /** The order's current title. */
  title: string;
  sessionId?: string;
  /** Missing for a new order. */
  orderId?: number | null;
  editingDisabled?: boolean;
  /** Explains why editing is disabled. */
  editingDisabledErrorText?: string | null;
  unknownErrorOccuredAtSummaryUpdate?: boolean;
  onEdited?: (edited: TitleEdited) => void;
  onEditFailed?: (failed: TitleEditFailed) => void;
};

/** Opens the title editor and saves the new title. */
export function useEditTitle({
  title: oldTitle,
  sessionId = '',
  orderId,
  editingDisabled = false,
  editingDisabledErrorText,
  unknownErrorOccuredAtSummaryUpdate = false,
  onEdited,
  onEditFailed,
}: EditTitleOptions) {
  /** A new object each time the editor opens. */
  const [editor, setEditor] = useState<object>();
  const { forbiddenServiceError, getIsForbiddenService, onResetForbiddenError } = useCheckForbiddenServices();

  const refuse = (newTitle: string, error: string, message: string) => {
    onEditFailed?.({ oldTitle, newTitle, error, reason: 'unspecified' });
    showFailure(message);
  };
  const fail = (newTitle: string, error: unknown) => refuse(newTitle, JSON.stringify(error), NOT_SAVED);

  const { mutate, isPending } = useSaveSummaryTitleMutation({
    scope: { id: `title/${sessionId}` }, // one after another, so that the last one stays
    onSuccess({ saveClientHeadline: answer }, { headline }) {
      if (answer?.errorMessage) refuse(headline, answer.errorMessage, answer.errorMessage);
      else if (answer?.success === false) fail(headline, new GqlError(['Result is not success']));
      else onEdited?.({ oldTitle, newTitle: headline });
    },
    onError: (error, { headline }) => fail(headline, error),
  });

  const onSaveTitle = async (headline: string) => {
    const verdict = await getIsForbiddenService(headline).catch(() => undefined);
    if (!verdict) return showFailure(NOT_SAVED); // the editor stays open for another attempt
    if (verdict.isForbiddenService)
      onEditFailed?.({ oldTitle, newTitle: headline, error: verdict.error, reason: 'forbidden' });
    else
      mutate(
        { headline, sessionId, ...(orderId !== undefined && { orderId }) },
        // The customer may have closed the editor and opened it again in the meantime.
        { onSettled: () => setEditor((current) => (current === editor ? undefined : current)) },
      );
  };
  const onTitleClicked = () => {
    if (unknownErrorOccuredAtSummaryUpdate || !sessionId) return; // there is nothing to rename yet
    if (editingDisabled) showFailure(editingDisabledErrorText ?? undefined);
    else setEditor({});
  };

  return {
    showEditTitlePage: editor !== undefined,
    isSavingTitle: isPending,
    forbiddenServiceTitleError: forbiddenServiceError,
    onTitleClicked,
    onEditTitleMenuClicked: onTitleClicked,
    onCloseEditingTitle: () => setEditor(undefined),
    /** An error only applies to the rejected title. */
    onTitleChange: onResetForbiddenError,
    onSaveTitle,
  };
}

export type TitleEditing = ReturnType<typeof useEditTitle>;

/** The same, with its analytics events. */
export function useEditTitleConnectedWithAnalytics({
  registerEvent,
  onEdited,
  onEditFailed,
  ...options
}: EditTitleOptions & { registerEvent: TrackSummaryEvent }): TitleEditing {
  const editing = useEditTitle({
    ...options,
    onEdited(edited) {
      const { oldTitle, newTitle } = edited;
      registerEvent({
        name: 'summary_title_submitted',
        wanted_order_title: newTitle,
        order_title: oldTitle,
      });
      onEdited?.(edited);
    },
    onEditFailed(failed) {
      const { oldTitle, newTitle, reason, error } = failed;
      registerEvent({
        name: 'summary_title_error',
        fail_type: reason === 'forbidden' ? SPECIFIED_FAILURE : UNSPECIFIED_FAILURE,
        order_title: oldTitle,
        wanted_order_title: newTitle,
        error_type: reason,
        error_message: error,
      });
      onEditFailed?.(failed);
    },
  });
  return {
    ...editing,
    onTitleClicked() {
      editing.onTitleClicked();
      registerEvent({ name: 'summary_title_clicked', order_title: options.title });
    },
    onEditTitleMenuClicked() {
      editing.onEditTitleMenuClicked();
      registerEvent({ name: 'summary_menu_rename_order_clicked' });
    },
  };
}
