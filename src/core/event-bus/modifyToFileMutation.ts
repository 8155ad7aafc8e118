import { useMutation, type UseMutationOptions, type UseMutationResult } from '@tanstack/react-query';
import type { MutationHook } from '../gql/operationHooks';
import type { OperationText } from '../gql/operationText';
import { gqlRequestAsFormData } from '../network/gqlRequest';
import type { Files } from '../network/graphqlClient';

/** Operations don't declare their files. The type of an operation without variables forbids every name. */
type WithFiles<Variables, FileField extends string> = (string extends keyof Variables ? object : Variables) &
  Record<FileField, Files[string]>;

interface FileMutationHook<Data, Variables> {
  <Context = unknown>(
    options?: Omit<UseMutationOptions<Data, unknown, Variables, Context>, 'mutationKey' | 'mutationFn'>,
  ): UseMutationResult<Data, unknown, Variables, Context>;
  getKey: MutationHook<Data, Variables>['getKey'];
  fetcher(variables: Variables): () => Promise<Data>;
}

type Upload<Data, Variables, FileField> = {
  fileFields: readonly FileField[];
  document: OperationText<Data, Variables>;
};

export const buildModifyToFileMutation = () =>
  /** Uploads the variables named in `fileFields` as files, along with the other variables. */
  function modifyToFileMutation<Data, Variables, FileField extends string>(
    { getKey }: MutationHook<Data, Variables>,
    { fileFields, document }: Upload<Data, Variables, FileField>,
  ): FileMutationHook<Data, WithFiles<Variables, FileField>> {
    type Given = WithFiles<Variables, FileField>;
    const isFile = ([name]: [string, unknown]) => (fileFields as readonly string[]).includes(name);

    function fetcher(given: Given) {
      const entries = Object.entries(given);
      const variables = Object.fromEntries(entries.filter((entry) => !isFile(entry))) as Variables;
      const files = Object.fromEntries(entries.filter(isFile)) as Files;
      return gqlRequestAsFormData(document, variables, files);
    }
    const useModified = <Context>(options?: UseMutationOptions<Data, unknown, Given, Context>) =>
      useMutation({
        ...options,
        mutationKey: getKey(),
        mutationFn: (variables) => fetcher(variables)(),
      });
    return Object.assign(useModified, { getKey, fetcher });
  };
