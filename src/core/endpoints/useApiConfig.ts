import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { API_CONFIG_KEY, getApiConfig, setApiConfig } from './apiConfig';

/** Can't collide with an operation's key, because those begin with the operation's name. */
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
