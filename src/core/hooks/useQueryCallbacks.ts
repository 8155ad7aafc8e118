import type { UseQueryResult } from '@tanstack/react-query';
import { useEffect } from 'react';
import { usePersistCallback } from './usePersistCallback';

type Callbacks<Data> = { onSuccess?: (data: Data) => void; onError?: (error: unknown) => void };

/** Calls back for each new answer and each failure of a query, and for an answer that is already cached. */
export function useQueryCallbacks<Data>(
  { data, error }: Pick<UseQueryResult<Data>, 'data' | 'error'>,
  { onSuccess, onError }: Callbacks<Data>,
): void {
  const tellData = usePersistCallback((answer: Data) => onSuccess?.(answer));
  const tellError = usePersistCallback((failure: unknown) => onError?.(failure));
  useEffect(() => {
    if (data !== undefined) tellData(data);
  }, [data, tellData]);
  useEffect(() => {
    if (error) tellError(error);
  }, [error, tellError]);
}
