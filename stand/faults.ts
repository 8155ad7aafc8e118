/**
 * "status" and "graphqlError" return an error and do nothing else, and "hang" never responds. With "slow" the request
 * takes `ms` to arrive, with "late" its response does, which may be outdated by then. With "lostReply" the request
 * succeeds, but the connection breaks before the response.
 */
export const faultKinds = ['status', 'graphqlError', 'hang', 'lostReply', 'slow', 'late'] as const;

/** Something that goes wrong with the next requests. */
export type Fault = {
  /**
   * The requests it applies to: the name of a query or mutation, the name of a subscription, or a path. By default,
   * all of the app's requests.
   */
  operation?: string;
  subscription?: string;
  path?: string;
  kind: (typeof faultKinds)[number];
  /** How many times it happens. By default once, or indefinitely if `every` is set. */
  times?: number;
  /** 3 means that only every third matching request is affected. */
  every?: number;
  ms?: number;
  status?: number;
  message?: string;
};

/** Includes the number of matching requests spared since the last affected one. */
export type PendingFault = Fault & { spared?: number };
type FaultyRequest = { path?: string; operation?: string; subscription?: string };

const concerns = (fault: Fault, request: FaultyRequest) =>
  (['operation', 'subscription', 'path'] as const).every(
    (name) => fault[name] === undefined || fault[name] === request[name],
  );

export function takeFault(faults: PendingFault[], request: FaultyRequest): Fault | undefined {
  for (const [index, fault] of faults.entries()) {
    if (!concerns(fault, request)) continue;
    const { every = 1, spared = 0, times = every > 1 ? Infinity : 1 } = fault;
    if (spared + 1 < every) faults[index] = { ...fault, spared: spared + 1 };
    else {
      if (times > 1) faults[index] = { ...fault, spared: 0, times: times - 1 };
      else faults.splice(index, 1);
      return fault;
    }
  }
  return undefined;
}
