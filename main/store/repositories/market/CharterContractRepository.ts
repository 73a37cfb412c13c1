/*
 * Binds the shared job board logic to `charter_contract`, whose jobs name their aircraft.
 */
import { Columns } from '#main/store/sqlite/Columns.ts';
import type { CharterContract, FlightContract } from '#shared/flights/flightContract.ts';
import { JOB_TERM_FIELDS } from '../jobTermFields.ts';
import { CharterBoardTable } from './CharterBoardTable.ts';

export class CharterContractRepository extends CharterBoardTable<CharterContract> {
  protected readonly table = 'charter_contract';
  protected readonly listed = new Columns(['id', 'aircraftCode', ...JOB_TERM_FIELDS]);
  /**
   * Reads `listed`, so it has to be initialised after it.
   */
  protected readonly stored = new Columns([...this.listed.fields, 'generatedAt']);

  /** Soonest deadline first. */
  listAvailable(now: number): FlightContract[] {
    // These jobs have no airline, so the three airline fields are filled with null to fit
    // `FlightContract`, and the status is added the same way.
    return this.listAvailableRows<Omit<CharterContract, 'generatedAt'>>(now).map((row) => ({
      ...row,
      airlineId: null,
      airlineIcao: null,
      airlineName: null,
      status: 'available',
    }));
  }
}
