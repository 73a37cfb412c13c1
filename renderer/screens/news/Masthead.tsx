/*
 * Prints the newspaper's title block, with the edition's city, the date and the story counts. The
 * city comes from the pilot's home base, looked up in the world data.
 */
import { usePilot } from '#renderer/data/pilot/PilotProvider.tsx';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';

/**
 * Built once, since creating a formatter is costly. It names the day in the computer's own time
 * zone.
 */
const WEEKDAY = new Intl.DateTimeFormat('en-GB', { weekday: 'long' });

export function Masthead({ now, storyCount, freshCount }: { now: number; storyCount: number; freshCount: number }) {
  const format = useFormat();
  const homeBaseIcao = usePilot().pilot?.homeBaseIcao;
  // With no pilot or an unknown home base the city is undefined, and the line reads "World
  // edition".
  const city = useWorldData().airportByIcao.get(homeBaseIcao ?? '')?.city;
  // Equal outer columns keep the date centred.
  return (
    <header className="text-center">
      <Eyebrow tone="braid" className="tracking-[0.3em]">
        The trade paper of the flight deck
      </Eyebrow>
      <h1 className="news-display mt-1 text-[clamp(2.75rem,7cqw,5rem)] leading-tight font-black tracking-tight">
        The Airway Gazette
      </h1>
      <div className="eyebrow mt-3 grid grid-cols-[1fr_auto_1fr] gap-4 border-t-4 border-b border-strong py-2 text-muted">
        <span className="truncate text-left">{city ?? 'World'} edition</span>
        <span className="text-strong">
          {WEEKDAY.format(now)} · {format.date(now)}
        </span>
        <span className="text-right">
          {storyCount} {storyCount === 1 ? 'story' : 'stories'}
          {freshCount > 0 && ` · ${freshCount} new`}
        </span>
      </div>
    </header>
  );
}
