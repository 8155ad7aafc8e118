import { useMutation } from '@tanstack/react-query';
import type { MutationOptions } from '@core/gql/operationHooks';
import { gqlRequestAsFormData } from '@core/network';
import type { FileRecord } from '@platform/files';
import { UploadClientImageDocument, type UploadClientImageMutation } from './api/UploadClientImage.generated';

type Upload = { file: Blob | FileRecord };

const KEY = 'useUploadClientImage';

export const useUploadClientImage = <Context = unknown>(
  options?: MutationOptions<UploadClientImageMutation, Upload, Context>,
) =>
  useMutation({
    ...options,
    mutationKey: [KEY],
    mutationFn: ({ file }: Upload) => gqlRequestAsFormData(UploadClientImageDocument, undefined, { file })(),
  });

useUploadClientImage.getKey = () => KEY;
