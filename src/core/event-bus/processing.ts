import type { Given } from '../gql/operationHooks';
import type { Publish } from './eventTable';

type Asked<Variables, Topics> = {
  variables: Given<Variables>;
  /** Missing when the operation runs outside components, where there is no bus. */
  publish?: Publish<Topics>;
};

export type Processing<Data, Variables, Topics> = {
  /** Its return value replaces the response, unless it is undefined. If it throws, the operation fails. */
  processResult?: (result: Asked<Variables, Topics> & { data: Data }) => Data | void | Promise<Data | void>;
  processError?: (failure: Asked<Variables, Topics> & { error: unknown }) => unknown;
};

export async function processed<Data, Variables, Topics>(
  load: () => Promise<Data>,
  { processResult, processError }: Processing<Data, Variables, Topics>,
  asked: Asked<Variables, Topics>,
): Promise<Data> {
  try {
    const data = await load();
    const replacement = (await processResult?.({ ...asked, data })) as Data | undefined;
    return replacement === undefined ? data : replacement;
  } catch (error) {
    await processError?.({ ...asked, error });
    throw error;
  }
}
