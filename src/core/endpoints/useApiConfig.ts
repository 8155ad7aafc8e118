import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { API_CONFIG_KEY, getApiConfig, setApiConfig } from './apiConfig';

/** The keys of operations begin with their names, so none can be the same as this one. */
const queryKey = ['deviceStorage', API_CONFIG_KEY];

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
