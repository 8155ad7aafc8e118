type Handler<Payload> = (payload: Payload) => unknown;
type Subscriber = { priority: number; handler: Handler<never> };

/** Calls its handlers one after another, highest priority first. Each waits for the previous one. */
export class Notifier<Notifications extends Record<keyof Notifications, object>> {
  private readonly subscribers = new Map<keyof Notifications, Subscriber[]>();
  private baseParams: object = {};

  on<Name extends keyof Notifications>(
    name: Name,
    handler: Handler<Notifications[Name]>,
    priority = 100,
  ): void {
    // Creates a new list, because a running notification continues with the old one.
    const list = [...(this.subscribers.get(name) ?? [])];
    const lessImportant = list.findIndex((each) => each.priority < priority);
    list.splice(lessImportant < 0 ? list.length : lessImportant, 0, { priority, handler });
    this.subscribers.set(name, list);
  }

  /** If a handler fails, the remaining ones don't run, and the caller receives the failure. */
  async notify<Name extends keyof Notifications>(name: Name, payload: Notifications[Name]): Promise<void> {
    for (const { handler } of this.subscribers.get(name) ?? [])
      await handler({ ...this.baseParams, ...payload } as never);
  }

  /** Fields that every payload contains, unless it sets them itself. */
  setBaseParams(params: object): void {
    this.baseParams = params;
  }

  clearHandlers(): void {
    this.subscribers.clear();
  }
}
