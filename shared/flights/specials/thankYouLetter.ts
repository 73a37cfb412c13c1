/** What the client of a special job writes afterwards. It holds no placeholders and is delivered as written. */
export interface ThankYouLetter {
  subject: string;
  /** Three sentences: what the flight made possible, a word for the flying, and a closing remark. */
  body: string;
}

/** Keyed by the id of the special route. */
export type ThankYouLetters = Readonly<Record<string, ThankYouLetter>>;
