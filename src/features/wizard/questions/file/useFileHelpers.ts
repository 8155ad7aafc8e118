import { usePersistCallback } from '@core/hooks';
import { logger } from '@core/logger';
import { useWizardSessionFilesEndpoints } from '@entities/wizard-files';
import type { SelectedFile } from '@libs/files';
import { showFailure } from '@libs/uikit-rn';
import { type AnswerFile, answersOf, bindAnswers } from '../../model';
import { useWizardData } from '../../player/wizardData';
import type { WidgetOf } from '../questionWidget';
import { getFileTypeFromMime, mapFilesToFileAnswers } from './pickedFiles';

type FileHelpersProps = Pick<
  WidgetOf<'File'>,
  | 'id'
  | 'values'
  | 'maxFileSizeMB'
  | 'maxCountFiles'
  | 'sessionId'
  | 'analyticsAction'
  | 'changeAnswers'
  | 'presubmitAction'
> & { isGone: (file: AnswerFile) => boolean };

/** Attaches files to the question, and removes them. */
export function useFileHelpers({
  id,
  values: answers,
  maxFileSizeMB,
  maxCountFiles,
  sessionId,
  analyticsAction,
  changeAnswers,
  presubmitAction,
  isGone,
}: FileHelpersProps) {
  const { domain } = useWizardData().settings.parameters;
  const { sessionFilesList, sessionFilesDelete } = useWizardSessionFilesEndpoints({ sessionId, domain });
  const values = answersOf(answers, 'AnswerFile');
  // Both functions can take longer than a render, and files may have been added or removed in the meantime.
  const changeFiles = usePersistCallback((change: (files: readonly AnswerFile[]) => readonly AnswerFile[]) =>
    changeAnswers(bindAnswers(id, change(values))),
  );

  const uploadFiles = usePersistCallback((files: readonly SelectedFile[]) => {
    const picked = mapFilesToFileAnswers(files, values, { maxFileSizeMB, maxCountFiles });
    for (const each of picked) {
      const file_type = getFileTypeFromMime(each.mimeType);
      if ('answer' in each) analyticsAction({ name: 'wizard_upload_file_success', file_type });
      else {
        showFailure(each.message);
        analyticsAction({
          name: 'wizard_upload_file_error',
          error_type: 'client_error',
          error_message: each.reason,
          file_type,
        });
      }
    }
    const accepted = picked.flatMap((each) => ('answer' in each ? each.answer : []));
    presubmitAction(changeFiles((all) => [...all, ...accepted]));
  });

  const removeFile = async (url: string) => {
    const removed = values.filter((file) => file.url === url);
    // Removed immediately, so that the file is gone even if the customer closes the questionnaire now.
    changeFiles((all) => all.filter((file) => file.url !== url && !isGone(file)));
    try {
      const records = await sessionFilesList();
      presubmitAction();
      const record = records.find((each) => each.url === url);
      if (record?.uuid) sessionFilesDelete(record.uuid);
    } catch (error) {
      // Its record still exists, so the file would be added to the order anyway.
      changeFiles((all) => [...all, ...removed]);
      showFailure();
      logger.error(
        { tags: ['#wizard'], error, event: { action: 'removeFile' } },
        'A file of the questionnaire could not be removed',
      );
    }
  };

  return { uploadFiles, removeFile };
}
