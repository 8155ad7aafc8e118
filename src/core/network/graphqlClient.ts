import { toFormPart } from '@platform/files/formPart';
import type { FileRecord } from '@platform/files/types';
import type { Request as Fetch } from '@platform/network/types';
import type { OperationText } from '../gql/operationText';
import { GqlHttpError } from './errors';
import type { HeaderRecord } from './headerRecord';

type ClientOptions = {
  /** If it is a function, it is called for every request. */
  endpoint: string | (() => Promise<string>);
  fetcher: Fetch;
  headers?: () => HeaderRecord;
};
type RequestOptions = { headers?: HeaderRecord; signal?: AbortSignal };
type Answer<Data> = { data: Data; errors?: unknown[] };

/** Keyed by the names of the form fields that contain them. */
export type Files = Record<string, Blob | FileRecord>;

/** Sends operations to one endpoint and returns complete responses. */
export class BaseGraphQLClient {
  constructor(private readonly options: ClientOptions) {}

  request<Data, Variables>(
    document: OperationText<Data, Variables>,
    variables?: Variables,
    { headers, signal }: RequestOptions = {},
  ): Promise<Answer<Data>> {
    const body = JSON.stringify({ query: document, variables });
    return this.post(body, { headers: { 'content-type': 'application/json', ...headers }, signal });
  }

  /** Doesn't set a content type: the platform sets the form's, which includes the boundary. */
  requestAsFormData<Data>(form: FormData, options: RequestOptions = {}): Promise<Answer<Data>> {
    return this.post(form, options);
  }

  appendQueryWithVariablesToFormData(form: FormData, document: string, variables: unknown): void {
    form.append('query', document);
    form.append('variables', JSON.stringify(variables ?? {}));
  }

  private async post<Data>(body: string | FormData, options: RequestOptions): Promise<Answer<Data>> {
    const { endpoint, fetcher, headers } = this.options;
    const address = typeof endpoint === 'string' ? endpoint : await endpoint();
    const response = await fetcher(address, {
      method: 'POST',
      body,
      headers: { ...headers?.(), ...options.headers },
      signal: options.signal,
    });
    if (!response.ok) throw new GqlHttpError(response.status);
    return (await response.json()) as Answer<Data>;
  }
}

/** A failed operation rejects with the response's list of errors. */
function dataOf<Data>({ data, errors }: Answer<Data>): Data {
  if (errors) throw errors;
  return data;
}

export function GraphQLClient(options: ClientOptions) {
  const transport = new BaseGraphQLClient(options);
  return {
    request: async <Data, Variables>(
      document: OperationText<Data, Variables>,
      variables?: Variables,
      given?: RequestOptions,
    ): Promise<Data> => dataOf(await transport.request(document, variables, given)),

    async requestAsFormData<Data, Variables>(
      document: OperationText<Data, Variables>,
      variables?: Variables,
      files: Files = {},
      given?: RequestOptions,
    ): Promise<Data> {
      const form = new FormData();
      transport.appendQueryWithVariablesToFormData(form, document, variables);
      for (const [name, file] of Object.entries(files)) form.append(name, await toFormPart(file));
      return dataOf(await transport.requestAsFormData<Data>(form, given));
    },
  };
}
