/*
 * Flies one scripted flight from the terminal. The arguments become options, the options a flight
 * plan, and a simulator on loopback stands parked at the departure until Enter is pressed, then
 * flies the plan while changes of phase are printed. Airports are looked up only after the world
 * data has been ensured and the memory shell installed. An error on the way ends up as one message
 * and exit code 1.
 */
import { createInterface } from 'node:readline/promises';
import { installMemoryShell } from '#main/platform/memory/MemoryShell.ts';
import { PhaseTracker } from '#main/sim/PhaseTracker.ts';
import { loadAirportSeeds } from '#main/world/airportSeeds.ts';
import { aircraftSeeds } from '#shared/aircraft/aircraftSeeds.ts';
import { designatorForCode } from '#shared/aircraft/designators.ts';
import { findAircraftReference } from '#shared/aircraft/reference.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { ensureWorldData } from '#tools/world-data/ensureWorldData.ts';
import { type CliOptions, parseCliOptions, USAGE } from './cliOptions.ts';
import { FakeSim } from './FakeSim.ts';
import type { FlightPlan, Place } from './flight/flightPlan.ts';

/** SimConnect's usual port, 500, is a privileged one on Linux. */
const DEFAULT_PORTS = { simconnect: 5500, xplane: 8086, bridge: 7891 };

function findAirport(icao: string): Place {
  // The match is exact; the option parser has already put the code in upper case.
  const airport = loadAirportSeeds().find((seed) => seed.icao === icao);
  if (!airport) throw new Error(`No airport has the code ${icao}.`);
  return airport;
}

/**
 * Fields left undefined here get their defaults in `completePlan`: without `--touchdown` the
 * landing is at 150 ft/min, or 1500 in a crash, and an aircraft without a reference burns 2400 kg
 * an hour.
 */
function planFlight(options: CliOptions): FlightPlan {
  const type = aircraftSeeds.find(({ code }) => code === options.aircraft);
  if (!type) throw new Error(`No aircraft type has the code ${options.aircraft}.`);
  return {
    from: findAirport(options.from),
    to: findAirport(options.to),
    divertTo: options.divert ? findAirport(options.divert) : undefined,
    aircraftTitle: `${type.manufacturer} ${type.name}`,
    aircraftIcao: designatorForCode(type.code),
    cruiseAltitudeFt: type.cruiseAltitudeFt,
    cruiseSpeedKts: type.cruiseSpeedKts,
    fuelBurnKgPerHour: findAircraftReference(type.code)?.cruiseBurnKgH,
    touchdownFpm: options.touchdown,
    faults: options.fault,
  };
}

async function waitForEnter(): Promise<void> {
  const terminal = createInterface({ input: process.stdin, output: process.stdout, terminal: false });
  await terminal.question('Accept the flight in Velantra, then press Enter to leave. ');
  terminal.close();
}

/**
 * Keeps the last phase between frames, so a phase is printed when it begins and not with every
 * frame.
 */
function phaseAnnouncer(): (frame: SimSnapshot) => void {
  const tracker = new PhaseTracker();
  let announced = '';
  return (frame) => {
    const phase = tracker.update(frame);
    if (phase !== announced) console.log(`  ${phase}`);
    announced = phase;
  };
}

async function run(args: string[]): Promise<void> {
  const options = parseCliOptions(args);
  await ensureWorldData();
  installMemoryShell();
  const plan = planFlight(options);
  // `??` lets port 0 through, which takes a free port; the message below therefore prints the port
  // from `sim.config`.
  const sim = await FakeSim.start(options.protocol, options.port ?? DEFAULT_PORTS[options.protocol]);
  sim.park(plan);
  console.log(`Parked at ${options.from}, serving ${options.protocol} on ${sim.config.host}:${sim.config.port}.`);
  // With input from a pipe or a script nobody can press Enter, so the flight leaves at once.
  if (process.stdin.isTTY && !options.now) await waitForEnter();
  await sim.fly(plan, { speed: options.speed, onFrame: phaseAnnouncer() });
  // The simulator stays open on purpose: its repeat timer keeps the process alive and the last
  // frame going out.
  console.log(`Shut down at ${options.divert ?? options.to}. Press Ctrl+C to close the simulator.`);
}

const args = process.argv.slice(2);
if (args.length === 0 || args.includes('--help')) console.log(USAGE);
else {
  await run(args).catch((error: unknown) => {
    console.error(`${errorMessage(error)}\nRun with --help to see the options.`);
    process.exitCode = 1;
  });
}
