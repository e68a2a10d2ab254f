import { VQLog } from '../env/debugLog';
import type { AppEvents, EventName } from './appEvents';

type Handler = (payload: never) => void;
type Payload<Name extends EventName> = AppEvents[Name] extends void ? [] : [payload: AppEvents[Name]];

/** Handlers run in the order of subscription, before emit returns. One that throws does not stop the others. */
export class Emitter {
  private readonly handlers = new Map<EventName, Set<Handler>>();

  emit<Name extends EventName>(name: Name, ...[payload]: Payload<Name>): void {
    for (const handler of [...(this.handlers.get(name) ?? [])]) {
      try {
        handler(payload as never);
      } catch (error) {
        VQLog('listener failed', name, error);
      }
    }
  }

  /** Returns the way out of the subscription. */
  on<Name extends EventName>(name: Name, handler: (payload: AppEvents[Name]) => void): () => void {
    const entry: Handler = (payload) => handler(payload);
    const listeners = this.handlers.get(name) ?? new Set();
    this.handlers.set(name, listeners.add(entry));
    return () => void listeners.delete(entry);
  }

  removeAll(): void {
    this.handlers.forEach((listeners) => listeners.clear());
  }

  count(name: EventName): number {
    return this.handlers.get(name)?.size ?? 0;
  }
}
