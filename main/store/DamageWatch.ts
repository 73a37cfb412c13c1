import { SECOND_MS } from '#shared/math/durations.ts';
import { careerFiles, getDatabase } from './careerFile.ts';
import { hasDamageNote, noteDamage } from './damageNote.ts';
import { foldInLogs } from './foldInLogs.ts';
import { isCorruptionError, onDamage } from './sqlite/corruption.ts';
import { walkPages } from './sqlite/soundness.ts';

/** Long enough for the first screens to have been drawn. */
export const WALK_DELAY_MS = 15 * SECOND_MS;
/** Half a megabyte at a time, so that no frame waits. */
const PAGES_PER_STEP = 128;
const STEP_PAUSE_MS = 20;

/** "unmended" is damage that the opening knew of and had no backup for. */
export type DamageFinding = 'new' | 'unmended';

function* walkCareer(database: string): Generator<void, void> {
  // While this reads, SQLite folds in no more than it saw at first. With any of that still to come, a file whose log is
  // lost could be left half old and half new.
  foldInLogs();
  yield* walkPages(database, PAGES_PER_STEP);
}

/**
 * Finds the damage that opening a career has no time to look for: it reads the whole file a little at a time, and hears
 * of every query and backup that fails on damage. The player is told once, and the next opening recovers the career.
 */
export class DamageWatch {
  readonly #tell: (finding: DamageFinding) => void;
  #walk: Generator<void, void> | null = null;
  #timer: NodeJS.Timeout | undefined;
  #toldOf: string | null = null;

  constructor(tell: (finding: DamageFinding) => void) {
    this.#tell = tell;
  }

  /** Watches the career that is open now. */
  start(): void {
    this.stop();
    const { database } = careerFiles();
    if (hasDamageNote(database)) {
      this.#tellOnce(database, 'unmended');
      return;
    }
    this.#toldOf = null;
    onDamage(getDatabase(), (error) => this.#found(database, error));
    this.#walk = walkCareer(database);
    this.#stepAfter(WALK_DELAY_MS, database);
  }

  stop(): void {
    clearTimeout(this.#timer);
    this.#walk?.return();
    this.#walk = null;
  }

  #stepAfter(delayMs: number, database: string): void {
    this.#timer = setTimeout(() => {
      try {
        if (this.#walk?.next().done === false) this.#stepAfter(STEP_PAUSE_MS, database);
      } catch (error) {
        if (isCorruptionError(error)) this.#found(database, error);
        else console.warn('[db] the career file could not be checked:', error);
      }
    }, delayMs).unref();
  }

  #found(database: string, error: unknown): void {
    if (this.#toldOf === database) return;
    console.error('[db] the open career is damaged:', error);
    noteDamage(database);
    this.#tellOnce(database, 'new');
  }

  #tellOnce(database: string, finding: DamageFinding): void {
    if (this.#toldOf === database) return;
    this.#toldOf = database;
    this.#tell(finding);
  }
}
