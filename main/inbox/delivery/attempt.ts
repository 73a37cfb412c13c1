import { commitScope } from '#main/store/commitScope.ts';
import { errorMessage } from '#shared/errorMessage.ts';

/** Runs a step all or nothing. A failure is logged and goes no further; the answer is whether the step succeeded. */
export function attempt(what: string, step: () => void): boolean {
  try {
    commitScope(step);
    return true;
  } catch (error) {
    console.error(`[inbox] ${what} failed:`, errorMessage(error));
    return false;
  }
}
