import { makeRandomId } from '@platform/random-id';

export type Action = { abort: () => unknown };

/** Keeps track of running actions, which must end when the customer does something else. */
export class ActionManager {
  private readonly actions = new Map<string, Action>();

  add(action: Action): string {
    const id = makeRandomId();
    this.actions.set(id, action);
    return id;
  }

  remove(id: string): void {
    this.actions.delete(id);
  }

  async abortAll(): Promise<void> {
    for (const { abort } of this.actions.values()) await abort();
  }

  clear(): void {
    this.actions.clear();
  }
}
