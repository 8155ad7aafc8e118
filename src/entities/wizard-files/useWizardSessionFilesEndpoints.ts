import { useQueryClient } from '@tanstack/react-query';
import type {
  WizardDomainsEnum,
  WizardSessionFileInput,
  WizardSessionFileUploadInput,
} from '@contract/inputs.generated';
import {
  useWizardSessionFilesAddMutation,
  useWizardSessionFilesClearMutation,
  useWizardSessionFilesDeleteMutation,
  useWizardSessionFilesListQuery,
  useWizardSessionFilesUploadMutation,
  type WizardSessionFileFragmentFragment,
} from './api/WizardSessionFiles.generated';

/** A file that the customer attached to a questionnaire's answers. */
export type SessionFile = WizardSessionFileFragmentFragment;

type Session = { sessionId: string; domain: WizardDomainsEnum };

/** Reports where the session's files were uploaded to. */
export type SessionFilesUpload = (
  files: WizardSessionFileUploadInput[],
  overrides?: Partial<Session>,
) => Promise<unknown>;

/** In milliseconds. Calls within this time share the same list. */
const listLife = 2500;

function combineQueryParams(base: Partial<Session>, overrides: Partial<Session> = {}): Session {
  const { sessionId, domain, ...others } = { ...base, ...overrides };
  if (!sessionId || !domain) throw new Error('SessionID and Domain must be specified');
  return { ...others, sessionId, domain };
}

/** Operations on a session's files. Each call can specify a different session. */
export function useWizardSessionFilesEndpoints(base: Partial<Session>) {
  const queryClient = useQueryClient();
  const adding = useWizardSessionFilesAddMutation();
  const uploading = useWizardSessionFilesUploadMutation();
  const clearing = useWizardSessionFilesClearMutation();
  const deleting = useWizardSessionFilesDeleteMutation();

  const fetchSessionFilesList = async (session: Session): Promise<SessionFile[]> => {
    const answer = await queryClient.fetchQuery({
      queryKey: useWizardSessionFilesListQuery.getKey(session),
      queryFn: useWizardSessionFilesListQuery.fetcher(session),
      staleTime: listLife,
      gcTime: listLife,
    });
    return answer.wizardSessionFilesList?.files ?? [];
  };
  const sessionFilesUpload: SessionFilesUpload = (files, overrides) =>
    uploading.mutateAsync({ ...combineQueryParams(base, overrides), files });

  return {
    sessionFilesList: (overrides?: Partial<Session>) =>
      fetchSessionFilesList(combineQueryParams(base, overrides)),
    sessionFilesAdd: (files: WizardSessionFileInput[], overrides?: Partial<Session>) =>
      adding.mutate({ ...combineQueryParams(base, overrides), files }),
    sessionFilesUpload,
    sessionFilesClear: (overrides?: Partial<Session>) => clearing.mutate(combineQueryParams(base, overrides)),
    sessionFilesDelete: (uuid: string, overrides?: Partial<Session>) =>
      deleting.mutate({ ...combineQueryParams(base, overrides), uuid }),
    /** A getter, so that the cache is only read when needed. */
    get isLoading() {
      const mutations = [adding, uploading, clearing, deleting];
      return mutations.some(({ isPending }) => isPending) || queryClient.isFetching() > 0;
    },
  };
}
