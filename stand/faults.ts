/** Something that goes wrong with the next requests. */
export type Fault = {
  /**
   * Which requests: the name of a query or mutation, that of a subscription, or a path. Without any, all of the app's.
   */
  operation?: string;
  subscription?: string;
  path?: string;
  /**
   * "status" and "graphqlError" answer so and do nothing else, "hang" never answers, "slow" answers after `ms`, and
   * with "lostReply" the work is done, but the connection breaks before the answer.
   */
  kind: 'status' | 'graphqlError' | 'hang' | 'lostReply' | 'slow';
  /** 1 when left out. */
  times?: number;
  ms?: number;
  status?: number;
  message?: string;
};

export function takeFault(
  faults: Fault[],
  request: { path?: string; operation?: string; subscription?: string },
): Fault | undefined {
  const index = faults.findIndex(
    ({ operation, path, subscription }) =>
      (operation === undefined || operation === request.operation) &&
      (subscription === undefined || subscription === request.subscription) &&
      (path === undefined || path === request.path),
  );
  const fault = faults[index];
  if (!fault) return undefined;
  const times = (fault.times ?? 1) - 1;
  if (times > 0) faults[index] = { ...fault, times };
  else faults.splice(index, 1);
  return fault;
}
