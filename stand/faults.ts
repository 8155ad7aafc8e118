/**
 * "status" and "graphqlError" answer so and do nothing else, "hang" never answers, "slow" answers after `ms`, and with
 * "lostReply" the work is done, but the connection breaks before the answer.
 */
export const faultKinds = ['status', 'graphqlError', 'hang', 'lostReply', 'slow'] as const;

/** Something that goes wrong with the next requests. */
export type Fault = {
  /**
   * Which requests: the name of a query or mutation, that of a subscription, or a path. Without any, all of the app's.
   */
  operation?: string;
  subscription?: string;
  path?: string;
  kind: (typeof faultKinds)[number];
  /** How often. When left out: once, or with "every" again and again. */
  times?: number;
  /** 3 spares two requests before each one that it concerns. */
  every?: number;
  ms?: number;
  status?: number;
  message?: string;
};

/** With the requests that it has spared since the last one. */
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
