/*
 * Binds the shared job board logic to `byo_charter_contract`, whose jobs carry `pax` and no
 * aircraft code.
 */
import { Columns } from '#main/store/sqlite/Columns.ts';
import type { ByoCharterContract, ByoCharterContractInsert } from '#shared/flights/flightContract.ts';
import { JOB_TERM_FIELDS } from '../jobTermFields.ts';
import { CharterBoardTable } from './CharterBoardTable.ts';

export class ByoCharterContractRepository extends CharterBoardTable<ByoCharterContractInsert> {
  protected readonly table = 'byo_charter_contract';
  protected readonly listed = new Columns(['id', 'pax', ...JOB_TERM_FIELDS]);
  /**
   * Must stay below `listed`, as field initialisers run from top to bottom.
   */
  protected readonly stored = new Columns([...this.listed.fields, 'generatedAt']);

  /** Soonest deadline first. */
  listAvailable(now: number): ByoCharterContract[] {
    // The status isn't a column: a row that passes the live check counts as available.
    return this.listAvailableRows<Omit<ByoCharterContract, 'status'>>(now).map((row) => ({
      ...row,
      status: 'available',
    }));
  }
}
