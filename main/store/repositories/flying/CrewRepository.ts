import { Columns, type Stored } from '#main/store/sqlite/Columns.ts';
import { readJsonList } from '#main/store/sqlite/storedJson.ts';
import type { CrewLeftReason, CrewMember, CrewMemberInsert } from '#shared/people/crewMember.ts';
import { isText } from '../documentShapes.ts';
import { Repository } from '../Repository.ts';

const PERSON_FIELDS = [
  'airlineId',
  'baseIcao',
  'seat',
  'rank',
  'name',
  'gender',
  'nationality',
  'portrait',
  'age',
  'yearsOfService',
  'totalHoursH',
  'languages',
  'certifications',
  'avatarSeed',
] as const;
const NEW_MEMBER = new Columns([...PERSON_FIELDS, 'createdAt']);
const MEMBER = new Columns(['id', ...PERSON_FIELDS, 'legsWithPlayer', 'lastFlownAt', 'leftAt', 'leftReason']);

/** The standing crew pools: one per employer and base, and a charter pool per base. */
export class CrewRepository extends Repository {
  /** Always in id order: briefing and logbook draw a crew from the same seed, and agree only on the same order. */
  listPool(baseIcao: string, airlineId: number | null): CrewMember[] {
    const query = `SELECT ${MEMBER.selection} FROM crew_member
      WHERE base_icao = ? AND airline_id IS ? AND left_at IS NULL ORDER BY id`;
    return this.sql.rows<Stored<CrewMember, 'languages' | 'certifications'>>(query, baseIcao, airlineId).map((row) => ({
      ...row,
      languages: readJsonList(row.languages, isText),
      certifications: readJsonList(row.certifications, isText),
    }));
  }

  /** Leavers count, so that a new colleague never wears a departed one's face. */
  usedPortraitsAtBase(baseIcao: string): Set<string> {
    return new Set(this.sql.values<string>('SELECT portrait FROM crew_member WHERE base_icao = ?', baseIcao));
  }

  insertPool(people: readonly CrewMemberInsert[]): void {
    const createdAt = Date.now();
    this.sql.transaction(() => {
      for (const person of people) {
        this.sql.run(`INSERT INTO crew_member ${NEW_MEMBER.insertion}`, NEW_MEMBER.valuesOf({ ...person, createdAt }));
      }
    });
  }

  markLeft(id: number, reason: CrewLeftReason, at: number): void {
    this.sql.run('UPDATE crew_member SET left_at = ?, left_reason = ? WHERE id = ?', at, reason, id);
  }

  recordLegFlown(ids: readonly number[], at: number): void {
    const update = 'UPDATE crew_member SET legs_with_player = legs_with_player + 1, last_flown_at = ? WHERE id = ?';
    this.sql.transaction(() => {
      for (const id of ids) this.sql.run(update, at, id);
    });
  }
}
