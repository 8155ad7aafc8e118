type Handler<Payload> = (payload: Payload) => unknown;
type Subscriber = { priority: number; handler: Handler<never> };

/** Calls its handlers one after another, those with a higher priority first. Each waits for the one before. */
export class Notifier<Notifications extends Record<keyof Notifications, object>> {
  private readonly subscribers = new Map<keyof Notifications, Subscriber[]>();
  private baseParams: object = {};

  on<Name extends keyof Notifications>(
    name: Name,
    handler: Handler<Notifications[Name]>,
    priority = 100,
  ): void {
    // A new list: a notification that is under way goes on with the old one.
    const list = [...(this.subscribers.get(name) ?? [])];
    const lessImportant = list.findIndex((each) => each.priority < priority);
    list.splice(lessImportant < 0 ? list.length : lessImportant, 0, { priority, handler });
    this.subscribers.set(name, list);
  }

  /** A handler that fails ends the notification: the others do not run, and the caller gets the failure. */
  async notify<Name extends keyof Notifications>(name: Name, payload: Notifications[Name]): Promise<void> {
    for (const { handler } of this.subscribers.get(name) ?? [])
      await handler({ ...this.baseParams, ...payload } as never);
  }

  /** Fields that every payload contains, unless it has its own. */
  setBaseParams(params: object): void {
    this.baseParams = params;
  }

  clearHandlers(): void {
    this.subscribers.clear();
  }
}
