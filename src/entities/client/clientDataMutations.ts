import { operationHooks } from '@core/gql/operationHooks';
import { GqlError, gqlRequest } from '@core/network';
import { abortAfter } from '@platform/network';
import { SetClientDataDocument, type SetClientDataMutation } from './api/SetClientData.generated';
import {
  SetClientDataStringDocument,
  type SetClientDataStringMutation,
} from './api/SetClientDataString.generated';

type Answer = Partial<SetClientDataMutation & SetClientDataStringMutation>;

/** Only checks the fields that were sent, since the response also contains the others. */
function findRefusal({ setClientData, setClientStringValue }: Answer, sent: object = {}): string | undefined {
  if (setClientStringValue?.success === false) return 'The value was not saved';
  for (const [name, field] of Object.entries(setClientData ?? {}))
    if (name in sent && field?.error) return field.error;
  return undefined;
}

/**
 * In milliseconds. The customer is waiting for the change, or already sees it as made, so the request has to end.
 */
const LIMIT = 15_000;

/** The server reports a refusal as data. This turns it into an error, or it would count as saved. */
const { mutationHook } = operationHooks((document, variables, headers) => async () => {
  const answer = await abortAfter(LIMIT, (signal) => gqlRequest(document, variables, headers)({ signal }));
  const refusal = findRefusal(answer as Answer, variables as object);
  if (refusal) throw new GqlError([refusal]);
  return answer;
});

/** Changes the name, email address or gender. */
export const useSetClientDataMutation = mutationHook('SetClientData', SetClientDataDocument);

/** Changes the city or the district. */
export const useSetClientDataStringMutation = mutationHook(
  'SetClientDataString',
  SetClientDataStringDocument,
);
