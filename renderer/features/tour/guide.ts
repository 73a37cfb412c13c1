export const GUIDE_NAME = 'Capt. Kestrel';
export const GUIDE_PORTRAIT = 'kestrel';

const TOKEN_FALLBACKS = {
  name: 'captain',
  homeBase: 'your base',
  airlineName: 'your carrier',
  hangarCount: 'the',
  unreadCount: 'Unread mail',
};

/** The texts that the guided tour fills into its steps. */
export type TutorialTokens = typeof TOKEN_FALLBACKS;

function isTokenName(word: string): word is keyof TutorialTokens {
  return Object.hasOwn(TOKEN_FALLBACKS, word);
}

/** Fills `{name}` and its kin; braces around any other word stay as written. */
export function fillTokens(text: string, tokens: Partial<TutorialTokens>): string {
  return text.replace(/\{(\w+)\}/g, (placeholder, word: string) =>
    isTokenName(word) ? tokens[word] || TOKEN_FALLBACKS[word] : placeholder,
  );
}
