export interface OfferedUpdate {
  version: string;
  /** Text that may hold HTML, a list of entries with a `note`, or nothing. */
  releaseNotes?: unknown;
}

export interface UpdaterReports {
  checking(): void;
  available(update: OfferedUpdate): void;
  notAvailable(): void;
  progress(percent: number): void;
  /** Reported only after the download's checksum, and its signature where it has one, were verified. */
  downloaded(update: OfferedUpdate): void;
  error(error: unknown): void;
}

export type UpdaterLog = Record<'debug' | 'info' | 'warn' | 'error', (...parts: unknown[]) => void>;

/** The shell's auto-update facility. It downloads what it finds at once and installs it when the program quits. */
export interface Updater {
  /** The file whose `url:` line names the release feed. */
  readonly feedConfigPath: string;
  /** Called once, before the first check. */
  connect(reports: UpdaterReports, log: UpdaterLog): void;
  check(): Promise<void>;
  quitAndInstall(): void;
}
