/**
 * Supplies the wording of an airline agreement as plain strings. Two preambles and two closing
 * lines cover its two states, still to be signed and already in force, while the numbered clauses
 * are the same for both. The airline's name and the money figures arrive as arguments, so nothing
 * is looked up or formatted here.
 */
export function signingPreamble(airlineName: string): string {
  return `This is the deal between you and ${airlineName}. You agree to fly under the terms below, and they set out what you get in return. Give it a read and, if it all looks good, sign at the bottom.`;
}

export function executedPreamble(airlineName: string): string {
  return `This agreement is in force between you and ${airlineName}. The terms you signed on for are set out below, and they stay in effect for as long as you fly with the airline.`;
}

export const SIGNING_CLOSE = 'Sound good? Sign below and you’re part of the crew.';
export const EXECUTED_CLOSE = 'Signed and in force. Both parties have executed the agreement below.';

/**
 * The number is a string because it carries the article as well, as in "3.1".
 */
interface Clause {
  no: string;
  text: string;
}

/** Both figures come formatted. */
export function finePrint(multiplier: string, severance: string): Clause[] {
  // Numbers follow array position: the first text becomes 3.1 and the seventh 3.7, so inserting or
  // moving a clause renumbers those after it. The 3 is fixed, so the clauses only match a heading
  // that is article 3.
  return [
    'While this contract is active you fly for us alone. You hold one contract at a time, and there is no flying for other airlines on the side.',
    `Your ${multiplier} multiplier applies to everything you earn with us: distance pay, landing bonuses and miles, for as long as this contract lasts.`,
    'We count on you to fly the legs we schedule. Skipping one costs you standing, and making a habit of it lowers your standing with us.',
    `If you quit early, you owe us a severance of ${severance}, plus whatever part of the training bond has not yet been written off from the rating we paid for.`,
    'Your first type rating is on us. Training will write to ask which of our fleets you want it on. Fly the check ride, and the rating is yours.',
    'We start rostering you once you hold a rating on a type we operate. Until then, your schedule board stays empty.',
    'Whatever happens between us, you keep every aircraft licence you hold and every aircraft you own.',
  ].map((text, index) => ({ no: `3.${index + 1}`, text }));
}
