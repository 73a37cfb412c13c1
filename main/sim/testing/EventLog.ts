import type { SimEvent } from '#shared/sim/simEvent.ts';
import type { BaseSimDataProvider } from '../BaseSimDataProvider.ts';

type EventOf<Type extends SimEvent['type']> = Extract<SimEvent, { type: Type }>;

/** Records a provider's events and lets a test wait for them in order, without a timer. */
export class EventLog {
  readonly events: SimEvent[] = [];
  #taken = 0;
  #wake: (() => void) | null = null;

  constructor(provider: BaseSimDataProvider) {
    provider.subscribe((event) => {
      this.events.push(event);
      this.#wake?.();
    });
  }

  /** Everything but the frames. */
  get linkEvents(): SimEvent[] {
    return this.events.filter(({ type }) => type !== 'snapshot');
  }

  /** The first event of this type after the one taken last. */
  async next<Type extends SimEvent['type']>(type: Type): Promise<EventOf<Type>> {
    const isWanted = (event: SimEvent | undefined): event is EventOf<Type> => event?.type === type;
    for (;;) {
      if (this.#taken === this.events.length) {
        await new Promise<void>((resolve) => {
          this.#wake = resolve;
        });
      }
      const event = this.events[this.#taken++];
      if (isWanted(event)) return event;
    }
  }
}
