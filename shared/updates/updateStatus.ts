type UpdatePhase =
  'idle' | 'unsupported' | 'checking' | 'available' | 'up-to-date' | 'downloading' | 'downloaded' | 'error';

export interface UpdateStatus {
  phase: UpdatePhase;
  currentVersion: string;
  /** Null when up to date or not yet known. */
  newVersion: string | null;
  /** A whole number from 0 to 100. */
  progressPercent: number | null;
  /** The last failure in words for the player, never the raw error. */
  error: string | null;
  lastCheckedAt: number | null;
  releaseNotes: string[];
  /** An automatic retry of a failed check is pending. */
  retryScheduled: boolean;
  mandatory: boolean;
  mandatoryReason: string | null;
}
