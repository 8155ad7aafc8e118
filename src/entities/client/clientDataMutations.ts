import { operationHooks } from '@core/gql/operationHooks';
import { GqlError, gqlRequest } from '@core/network';
import { SetClientDataDocument, type SetClientDataMutation } from './api/SetClientData.generated';
import {
  SetClientDataStringDocument,
  type SetClientDataStringMutation,
} from './api/SetClientDataString.generated';

type Answer = Partial<SetClientDataMutation & SetClientDataStringMutation>;

/** Of the fields that were sent: the others have an answer of their own. */
function findRefusal({ setClientData, setClientStringValue }: Answer, sent: object = {}): string | undefined {
  if (setClientStringValue?.success === false) return 'The value was not saved';
  for (const [name, field] of Object.entries(setClientData ?? {}))
    if (name in sent && field?.error) return field.error;
  return undefined;
}

/** The customer waits for a change, or has been told already that it is made. So it must end, one way or the other. */
const LIMIT = 15_000;

/** The server answers a refusal as data. It fails here like any other, or it would be told as saved. */
const { mutationHook } = operationHooks((document, variables, headers) => async () => {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), LIMIT);
  try {
    const answer = await gqlRequest(document, variables, headers)({ signal: limit.signal });
    const refusal = findRefusal(answer as Answer, variables as object);
    if (refusal) throw new GqlError([refusal]);
    return answer;
  } finally {
    clearTimeout(timer);
  }
});

/** Changes the name, the e-mail or the gender. */
export const useSetClientDataMutation = mutationHook('SetClientData', SetClientDataDocument);

/** Changes the city or the district. */
export const useSetClientDataStringMutation = mutationHook(
  'SetClientDataString',
  SetClientDataStringDocument,
);
