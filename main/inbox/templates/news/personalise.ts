import type { NewsPlace, TemplateContext } from '../templateContext.ts';

type NewsNames = Pick<TemplateContext, 'newsCarriers' | 'newsHubs' | 'recentAirports' | 'homeBaseName'>;

/** The digits are no index: they only tell one carrier or hub from another. */
const TOKEN = /\{(?:(carrier|worldHub)\d*|(hub|recentHub|recentCity|city|country))\}/g;

/** Countries that are "the" within a sentence, though not at the head of a headline. */
const TAKES_ARTICLE = /^(Netherlands|United )/;

type TokenKind = 'carrier' | 'worldHub' | 'hub' | 'recentHub' | 'recentCity' | 'city' | 'country';

/** Fills the place and carrier tokens of a text, left to right. A repeated token keeps its first value. */
export function personalise(text: string, names: NewsNames): string {
  const draw = nameDrawers(names);
  const drawn = new Map<string, string>();
  return text.replace(TOKEN, (token, numberedKind: TokenKind | undefined, plainKind: TokenKind, offset: number) => {
    const name = drawn.get(token) ?? draw[numberedKind ?? plainKind]();
    drawn.set(token, name);
    return plainKind === 'country' && offset > 0 && TAKES_ARTICLE.test(name) ? `the ${name}` : name;
  });
}

function nameDrawers({ newsCarriers, newsHubs, recentAirports, homeBaseName }: NewsNames) {
  const carriers = [...newsCarriers];
  const recent = [...recentAirports];
  // Each field walks the hubs by itself, so the first name, city and country of a text belong together.
  const hubReader = (field: keyof NewsPlace) => {
    const values = newsHubs.map((hub) => hub[field]);
    return () => values.shift();
  };
  const nextHub = hubReader('name');
  const nextCity = hubReader('city');
  const nextCountry = hubReader('country');
  return {
    carrier: () => carriers.shift() || 'a rival carrier',
    hub: () => homeBaseName || nextHub() || 'a major hub',
    worldHub: () => nextHub() || 'a major hub',
    recentHub: () => recent[0]?.name || nextHub() || 'a busy field',
    recentCity: () => recent.shift()?.city || nextCity() || 'a major city',
    city: () => nextCity() || 'a major city',
    country: () => nextCountry() || 'the region',
  } satisfies Record<TokenKind, () => string>;
}
