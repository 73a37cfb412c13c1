const KEPT = 'Nothing saved earlier is lost.';

/** By the error codes of SQLite and of the system. */
const SENTENCES: ReadonlyArray<readonly [RegExp, string]> = [
  [
    /^(SQLITE_FULL|ENOSPC|EDQUOT)$/,
    `The disk is full, so this could not be saved. Free some space and try again. ${KEPT}`,
  ],
  [
    /^(SQLITE_IOERR_(WRITE|FSYNC|TRUNCATE|SHMOPEN|SHMSIZE)|EFBIG)$/,
    `This could not be written to the disk, which may be full. Free some space and try again. ${KEPT}`,
  ],
  [
    /^(SQLITE_READONLY|SQLITE_CANTOPEN|EACCES|EPERM|EROFS)/,
    `Velantra may not use its data folder or the file you chose. Check that it is not read-only or open in another program, and try again. ${KEPT}`,
  ],
  [
    /^SQLITE_BUSY/,
    `Another program is using Velantra’s data. Wait until it is done, or close it, and try again. ${KEPT}`,
  ],
  [/^EBUSY$/, `That file is open in another program. Close it there and try again. ${KEPT}`],
];

const DAMAGE = /^SQLITE_(CORRUPT|NOTADB)/;
const DAMAGED =
  'Part of your saved data is damaged, so this could not be done. Restart Velantra, and if that does not help, open another career on the Careers page.';

function codeOf(error: unknown): string {
  return error instanceof Error && 'code' in error ? String(error.code) : '';
}

/** The player's sentence for a failure that comes from a full disk or a denied or held file, and none for any other. */
export function storageFailure(error: unknown): string | null {
  const code = codeOf(error);
  return SENTENCES.find(([codes]) => codes.test(code))?.[1] ?? null;
}

/** The player's sentence for a failed query on a damaged database, and none for any other failure. */
export function damageFailure(error: unknown): string | null {
  return DAMAGE.test(codeOf(error)) ? DAMAGED : null;
}
