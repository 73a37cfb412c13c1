/*
 * Builds a weather advisory from the hazard and place in the follow-up data, with general wording
 * where a detail is empty.
 */
import { newsTemplate } from '#main/inbox/templates/template.ts';
import { NEWS_DESKS } from '../desks.ts';

export const newsWeatherLive = newsTemplate({
  id: 'news-weather-live',
  category: 'Weather',
  priority: 'normal',
  // An empty string passes this test, which is why build still needs a fallback for the place.
  isEligible: ({ followUpMeta }) => typeof followUpMeta.place === 'string',
  build({ followUpMeta: meta }) {
    const hazard = meta.hazardText || 'significant weather';
    const place = meta.place || meta.placeIcao || 'the field';
    // Adds the code only when it differs from the name, so a place that fell back to its code is
    // not printed twice.
    const near = meta.placeIcao && meta.placeIcao !== place ? `${place} (${meta.placeIcao})` : place;
    return {
      sender: NEWS_DESKS.weather,
      subject: `Advisory: ${hazard} near ${place}`,
      body:
        `An advisory is in force for ${hazard} in the airspace around ${near}. Crews should review the latest ` +
        'guidance before departure and plan for delays, holding or reroutes. Dispatchers advise a conservative ' +
        'briefing and a hard look at the alternates, which may lie under the same weather.',
      actions: [],
    };
  },
});
