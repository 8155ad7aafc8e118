import { useMutation, type UseMutationOptions } from '@tanstack/react-query';
import type { Given, MutationHook, QueryFunction } from '../gql/operationHooks';
import type { HeaderRecord } from '../network/headerRecord';
import type { Publish } from './eventTable';
import { processed, type Processing } from './processing';

interface ModifiedMutationHook<Data, Variables, Topics> extends MutationHook<Data, Variables> {
  fetcher(
    variables: Given<Variables>,
    headers?: HeaderRecord,
    publish?: Publish<Topics>,
  ): QueryFunction<Data>;
}

export const buildModifyMutation = <Topics>(useEventPublish: () => Publish<Topics>) =>
  /** Processes and publishes a mutation's result before the mutation completes. */
  function modifyMutation<Data, Variables>(
    useGenerated: MutationHook<Data, Variables>,
    processing: Processing<Data, Variables, Topics>,
  ): ModifiedMutationHook<Data, Variables, Topics> {
    const { getKey } = useGenerated;
    const fetcher: ModifiedMutationHook<Data, Variables, Topics>['fetcher'] =
      (variables, headers, publish) => (context) =>
        processed(() => useGenerated.fetcher(variables, headers)(context), processing, {
          variables,
          publish,
        });

    function useModified<Context>(options?: UseMutationOptions<Data, unknown, Given<Variables>, Context>) {
      const publish = useEventPublish();
      return useMutation({
        ...options,
        mutationKey: getKey(),
        mutationFn: (variables) => fetcher(variables, undefined, publish)(),
      });
    }
    return Object.assign(useModified, { getKey, fetcher }) as ModifiedMutationHook<Data, Variables, Topics>;
  };
