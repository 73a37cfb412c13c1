import { designatorForCode } from '#shared/aircraft/designators.ts';
import { FakeSim } from '#tools/fake-sim/FakeSim.ts';
import type { FlightPlan } from '#tools/fake-sim/flight/flightPlan.ts';
import type { App } from './test.ts';

/** So fast that every stage of a flight takes its least time: about five seconds from gate to gate. */
const FULL_SPEED = 100_000;

type Script = Partial<FlightPlan> & Parameters<FakeSim['fly']>[1];

/** The fake simulator on a real socket, at the controls of whichever flight the program holds. */
export class Simulator {
  readonly #app: Pick<App, 'call'>;
  #sim: FakeSim | null = null;

  constructor(app: Pick<App, 'call'>) {
    this.#app = app;
  }

  /** Links the running program to the simulator, until the program restarts. Parking and flying do so by themselves. */
  async connect(): Promise<FakeSim> {
    if (this.#sim) return this.#sim;
    const sim = await FakeSim.start('bridge');
    this.#sim = sim;
    await this.#app.call((api, config) => api.sim.applyConfig(config), sim.config);
    return sim;
  }

  /** Stands the filed type, cold and dark, at the held flight's departure. */
  async park(changes: Partial<FlightPlan> = {}): Promise<void> {
    const sim = await this.connect();
    sim.park({ ...(await this.heldPlan()), ...changes });
    await this.#app.call(
      (api) =>
        new Promise<void>((resolve) => {
          const stopListening = api.sim.onSnapshot(() => {
            stopListening();
            resolve();
          });
        }),
    );
  }

  /** Gate to gate; the leg starts and completes by itself. The aircraft waits while a promise of `onFrame` is pending. */
  async flyHeldLeg({ speed = FULL_SPEED, onFrame, ...changes }: Script = {}): Promise<void> {
    await this.park(changes);
    await this.#sim?.fly({ ...(await this.heldPlan()), ...changes }, { speed, onFrame });
  }

  /** The program sees the link drop. */
  async close(): Promise<void> {
    await this.#sim?.close();
    this.#sim = null;
  }

  async heldPlan(): Promise<FlightPlan> {
    const plan = await this.#app.call(async (api) => {
      const [flight, airports, types] = await Promise.all([
        api.activeFlight.get(),
        api.airports.list(),
        api.aircraft.list(),
      ]);
      const from = airports.find(({ icao }) => icao === flight?.departureIcao);
      const to = airports.find(({ icao }) => icao === flight?.arrivalIcao);
      const type = types.find(({ code }) => code === flight?.aircraftCode);
      if (!from || !to || !type) throw new Error('No flight has been accepted.');
      const { code: aircraftIcao, name: aircraftTitle, cruiseAltitudeFt, cruiseSpeedKts } = type;
      return { from, to, aircraftIcao, aircraftTitle, cruiseAltitudeFt, cruiseSpeedKts };
    });
    return { ...plan, aircraftIcao: designatorForCode(plan.aircraftIcao) };
  }
}
