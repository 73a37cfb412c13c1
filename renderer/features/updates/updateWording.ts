/*
 * Turns an update status into a tone, a headline and a detail sentence, with one case per phase.
 * The switch has no default, so under strict type checks a new phase needs its own case to
 * compile.
 */
import type { Tone } from '#renderer/ui/tone.ts';
import type { UpdateStatus } from '#shared/updates/updateStatus.ts';

interface UpdateWording {
  tone: Tone;
  headline: string;
  detail: string;
}

/**
 * Shared by the available and downloading phases, which differ only in their headline.
 */
const IN_BACKGROUND = 'The download runs in the background, and nothing restarts until you say so.';

export function describeUpdate(status: UpdateStatus, inFlight: boolean): UpdateWording {
  // A missing or empty version falls back to "An update", which fits the same headlines.
  const update = status.newVersion ? `Version ${status.newVersion}` : 'An update';
  switch (status.phase) {
    case 'idle':
      return { tone: 'neutral', headline: 'Not checked yet', detail: 'Velantra looks for updates by itself.' };
    case 'unsupported':
      return {
        tone: 'neutral',
        headline: 'This copy does not update itself',
        detail: 'Install a newer version over it when there is one. Your careers stay as they are.',
      };
    case 'checking':
      return { tone: 'accent', headline: 'Checking for updates…', detail: 'Asking the update server.' };
    case 'up-to-date':
      return { tone: 'success', headline: 'You are up to date', detail: 'This is the newest version of Velantra.' };
    case 'available':
      return { tone: 'accent', headline: `${update} is available`, detail: IN_BACKGROUND };
    case 'downloading':
      return { tone: 'accent', headline: `${update} is downloading`, detail: IN_BACKGROUND };
    // The only phase whose text depends on `inFlight`: in the air it must not invite a restart.
    case 'downloaded':
      return {
        tone: 'success',
        headline: `${update} is ready`,
        detail: inFlight
          ? 'You can install it after you land.'
          : 'Restart to install it now, or it installs when you quit.',
      };
    case 'error': {
      // The leading space belongs here, so that the detail has no trailing space when no retry is
      // planned.
      const retry = status.retryScheduled ? ' Velantra will try again shortly.' : '';
      return {
        tone: 'danger',
        headline: 'The update failed',
        detail: `${status.error ?? 'No reason was given.'}${retry}`,
      };
    }
  }
}
