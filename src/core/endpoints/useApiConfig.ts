import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { API_CONFIG_KEY, getApiConfig, setApiConfig } from './apiConfig';

/** Begins the key of every query that reads a record of this device. */
export const DEVICE_STORAGE = 'deviceStorage';

const queryKey = [DEVICE_STORAGE, API_CONFIG_KEY];

export const useApiConfig = () =>
  useQuery({
    queryKey,
    queryFn: getApiConfig,
    staleTime: Infinity,
    retry: false,
    notifyOnChangeProps: ['data', 'isFetched'],
  });

export function useSetApiEndpoints() {
  const cache = useQueryClient();
  return useMutation({
    mutationFn: setApiConfig,
    onSuccess: (config) => (config ? cache.refetchQueries({ queryKey }) : undefined),
  });
}
