import type { FlavorNewsSpec } from '../flavorNews.ts';

interface Article {
  /** Stored on deliveries, where it keys the cooldown. */
  id: string;
  subject: string;
  /** One paragraph. A token can become any airline, airport or country, so none takes "a", "an" or a possessive. */
  body: string;
}

/** A run of articles under one category and byline. */
export function section(category: string, sender: string, articles: readonly Article[]): FlavorNewsSpec[] {
  return articles.map((article) => ({ ...article, category, sender }));
}
