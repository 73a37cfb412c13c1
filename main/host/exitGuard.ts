/*
 * Decides whether the program may close, asking the player first if the active flight is in the
 * air. The agreement and the open question live in the closure, so concurrent attempts share one
 * answer and a granted exit is not questioned again until reset.
 */
import { desktop } from '#main/platform/shell.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';

/**
 * These are positions in the buttons list of askToLeave and must follow its order.
 */
const CLOSE_ANYWAY = 0;
const KEEP_FLYING = 1;

export interface ExitGuard {
  /** Asks the player while a leg is in the air; once they have agreed it asks no more. */
  mayExit(): Promise<boolean>;
  /**
   * Withdraws the agreement, so the next attempt during a flight asks again.
   */
  reset(): void;
}

export function createExitGuard(repos: Repositories): ExitGuard {
  let confirmed = false;
  let question: Promise<boolean> | null = null;

  async function decide(): Promise<boolean> {
    const flight = airborneFlight(repos);
    if (!flight) return true;
    // A refusal leaves this false, so the next attempt asks anew.
    confirmed = await askToLeave(flight);
    return confirmed;
  }

  return {
    async mayExit() {
      if (confirmed) return true;
      // A second click on the close button joins the open question.
      question ??= decide().finally(() => {
        // Cleared on failure as well, or later attempts would keep getting the old outcome.
        question = null;
      });
      return question;
    },
    reset() {
      confirmed = false;
    },
  };
}

function airborneFlight(repos: Repositories): ActiveFlight | null {
  try {
    const flight = repos.activeFlight.get();
    return flight?.status === 'in_flight' ? flight : null;
  } catch (error) {
    console.warn('[exit-guard] no active flight to read, allowing exit:', error);
    // A career that cannot be read must not keep the program from closing.
    return null;
  }
}

async function askToLeave(flight: ActiveFlight): Promise<boolean> {
  const answer = await desktop().showMessageBox({
    type: 'warning',
    title: 'Flight in progress',
    message: `${flight.callsign} is still airborne.`,
    detail: `${flight.departureIcao} to ${flight.arrivalIcao} stays open, so you can pick it up where you left it. The last few seconds of track and flight discipline will not be in the record.`,
    buttons: ['Close anyway', 'Keep flying'],
    defaultId: KEEP_FLYING,
    cancelId: KEEP_FLYING,
  });
  return answer === CLOSE_ANYWAY;
}
