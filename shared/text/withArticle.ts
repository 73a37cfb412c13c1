/** A type's name is read out and its code is spelled: "an Embraer 190", "a Saab 340", but "an SF34". */
export function withArticle(type: string): string {
  const isCode = /^[A-Z]+\d/.test(type);
  const vowelSound = isCode ? /^[AEFHILMNORSX]/ : /^[aeiou]/i;
  return `${vowelSound.test(type) ? 'an' : 'a'} ${type}`;
}
