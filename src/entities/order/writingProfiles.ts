import { logger } from '@core/logger';
import { isUselessError } from '@core/network';
import { useWritingProfilesQuery } from './api/writing/WritingProfiles.generated';
import { modifyQuery } from './eventBus';

/** Specialists who are active in an order but haven't replied yet, with the details its screen needs. */
export const useWritingProfiles = modifyQuery(useWritingProfilesQuery, {
  processResult({ data, variables }) {
    const queryKey = useWritingProfilesQuery.getKey(variables);
    logger.info({ msgData: { data, variables, queryKey } }, 'useWritingProfilesQuery');
    return data;
  },
  processError({ error, variables }) {
    if (isUselessError(error)) return;
    logger.error(
      {
        error,
        msgData: { variables, queryKey: useWritingProfilesQuery.getKey(variables) },
        event: { action: 'writingProfilesQuery' },
        tags: ['#order'],
      },
      'useWritingProfilesQuery',
    );
  },
});
