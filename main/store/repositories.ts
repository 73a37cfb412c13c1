/*
 * Gathers the data stores of the program into one bundle, so that callers pass a single object
 * around. Two connections feed it: that of the open career, and that of the application database,
 * which holds what does not belong to one career. On a career switch a complete new set is built
 * over the connections current at that moment and copied over the old members. The bundle object
 * itself stays the same, so those who hold it reach the new career without being told.
 */
import { parseSimulator } from '#shared/sim/simulator.ts';
import { getDatabase } from './careerFile.ts';
import { AppState } from './installation/AppState.ts';
import { getAppDatabase } from './installation/appDatabase.ts';
import { CareerRegistry } from './installation/CareerRegistry.ts';
import { HangarRepository } from './installation/HangarRepository.ts';
import { ActiveFlightRepository } from './repositories/flying/ActiveFlightRepository.ts';
import { AirlineScheduleRepository } from './repositories/flying/AirlineScheduleRepository.ts';
import { CrewRepository } from './repositories/flying/CrewRepository.ts';
import { CustomRouteRepository } from './repositories/flying/CustomRouteRepository.ts';
import { FlightLogRepository } from './repositories/flying/FlightLogRepository.ts';
import { InboxRepository } from './repositories/InboxRepository.ts';
import { ByoCharterContractRepository } from './repositories/market/ByoCharterContractRepository.ts';
import { CharterContractRepository } from './repositories/market/CharterContractRepository.ts';
import { PilotAircraftRepository } from './repositories/market/PilotAircraftRepository.ts';
import { UsedAircraftListingRepository } from './repositories/market/UsedAircraftListingRepository.ts';
import { CareerEventRepository } from './repositories/pilot/CareerEventRepository.ts';
import { CheckrideEnrolmentRepository } from './repositories/pilot/CheckrideEnrolmentRepository.ts';
import { PilotAirlineHistoryRepository } from './repositories/pilot/PilotAirlineHistoryRepository.ts';
import { PilotRepository } from './repositories/pilot/PilotRepository.ts';
import { TransactionRepository } from './repositories/pilot/TransactionRepository.ts';
import { SettingsRepository } from './repositories/SettingsRepository.ts';
import { AircraftTypeRepository } from './repositories/world/AircraftTypeRepository.ts';
import { AirlineRepository } from './repositories/world/AirlineRepository.ts';
import { AirportRepository } from './repositories/world/AirportRepository.ts';
import type { Connection } from './sqlite/connection.ts';

/** A career switch refills this object in place: keep the bundle, and read its members afresh at each use. */
export interface Repositories {
  readonly pilot: PilotRepository;
  readonly airports: AirportRepository;
  readonly aircraft: AircraftTypeRepository;
  readonly airlines: AirlineRepository;
  /**
   * Remembers the held leg between calls. The fresh instance made on a switch starts without that
   * memory, so the former career's leg cannot show up in the new one.
   */
  readonly activeFlight: ActiveFlightRepository;
  readonly charterContracts: CharterContractRepository;
  readonly byoCharterContracts: ByoCharterContractRepository;
  /**
   * Spans both databases, so part of what it answers changes with the career and part does not.
   */
  readonly settings: SettingsRepository;
  readonly pilotAircraft: PilotAircraftRepository;
  readonly usedListings: UsedAircraftListingRepository;
  readonly transactions: TransactionRepository;
  readonly flightLog: FlightLogRepository;
  readonly airlineSchedule: AirlineScheduleRepository;
  /**
   * Kept in the application database, yet it asks the settings for the simulator.
   */
  readonly hangar: HangarRepository;
  readonly airlineHistory: PilotAirlineHistoryRepository;
  readonly inbox: InboxRepository;
  readonly careerEvent: CareerEventRepository;
  readonly customRoutes: CustomRouteRepository;
  readonly crew: CrewRepository;
  readonly checkrides: CheckrideEnrolmentRepository;
  readonly careers: CareerRegistry;
  readonly appState: AppState;
}

/**
 * Takes the connections as arguments and does not fetch them, so a bundle can be made over any
 * pair. Their order matters: both have the same type, and swapping them would compile while
 * sending each repository to the wrong database.
 */
export function buildRepositories(careerDb: Connection, appDb: Connection): Repositories {
  // Made before the others because two members need this one instance: the bundle exposes it, and
  // the hangar's callback below reads through it. The callback looks the simulator up when it is
  // called, not now, so a later change of the setting is seen without a rebuild.
  const settings = new SettingsRepository(careerDb, appDb);
  return {
    pilot: new PilotRepository(careerDb),
    airports: new AirportRepository(careerDb),
    aircraft: new AircraftTypeRepository(careerDb),
    airlines: new AirlineRepository(careerDb),
    activeFlight: new ActiveFlightRepository(careerDb),
    charterContracts: new CharterContractRepository(careerDb),
    byoCharterContracts: new ByoCharterContractRepository(careerDb),
    settings,
    pilotAircraft: new PilotAircraftRepository(careerDb),
    usedListings: new UsedAircraftListingRepository(careerDb),
    transactions: new TransactionRepository(careerDb),
    flightLog: new FlightLogRepository(careerDb),
    airlineSchedule: new AirlineScheduleRepository(careerDb),
    hangar: new HangarRepository(appDb, () => parseSimulator(settings.get('sim.simulator'))),
    airlineHistory: new PilotAirlineHistoryRepository(careerDb),
    inbox: new InboxRepository(careerDb),
    careerEvent: new CareerEventRepository(careerDb),
    customRoutes: new CustomRouteRepository(careerDb),
    crew: new CrewRepository(careerDb),
    checkrides: new CheckrideEnrolmentRepository(careerDb),
    careers: new CareerRegistry(appDb),
    appState: new AppState(appDb),
  };
}

/** Points the bundle at the career that is open now. */
export function rebindRepositories(repos: Repositories): void {
  // The new set is complete before the first member is copied, so if a connection cannot be had or
  // a constructor throws, the bundle still holds the old set whole. The members are readonly to
  // the type checker only, which is why they can be assigned here. A repository that was taken out
  // of the bundle earlier is not touched and goes on using its old connection.
  Object.assign(repos, buildRepositories(getDatabase(), getAppDatabase()));
}
