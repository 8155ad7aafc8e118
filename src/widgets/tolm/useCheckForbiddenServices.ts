import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { usePersistCallback } from '@core/hooks';
import { useTolmSubmitValidationQuery } from './api/TolmSubmitValidation.generated';

/** Why a service can't be ordered here. */
export type ForbiddenServiceError = { msg: string; code: string };
type Verdict = { isForbiddenService: false } | { isForbiddenService: true; error: string };

/** Asks the server whether the typed service can be ordered. */
export function useCheckForbiddenServices() {
  const client = useQueryClient();
  const [forbiddenServiceError, setError] = useState<ForbiddenServiceError | null>(null);
  /** The result is ignored if the text has changed since. */
  const lastText = useRef(0);

  /** Fails if the server can't be reached. */
  const getIsForbiddenService = usePersistCallback(async (term: string): Promise<Verdict> => {
    const text = lastText.current;
    const show = (error: ForbiddenServiceError | null) => {
      if (text === lastText.current) setError(error);
    };
    const { tolmSubmitValidation: answer } = await client.fetchQuery({
      queryKey: useTolmSubmitValidationQuery.getKey({ term }),
      queryFn: useTolmSubmitValidationQuery.fetcher({ term }),
    });
    if (answer?.success) {
      show(null);
      return { isForbiddenService: false };
    }
    const error = answer?.errors?.[0] || 'Неизвестная ошибка';
    show({ msg: error, code: answer?.errorCode || 'UNKNOWN_ERROR' });
    return { isForbiddenService: true, error };
  });
  const onResetForbiddenError = usePersistCallback(() => {
    lastText.current += 1;
    setError(null);
  });
  return { forbiddenServiceError, getIsForbiddenService, onResetForbiddenError };
}
