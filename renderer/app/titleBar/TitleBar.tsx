import { usePilot } from '#renderer/data/pilot/PilotProvider.tsx';
import { SimStatusIndicator } from '#renderer/features/simLink/SimStatusIndicator.tsx';
import { formatTimeZulu } from '#renderer/format/dates.ts';
import { useNow } from '#renderer/format/useNow.ts';
import { WindowStrip } from './WindowStrip.tsx';

function UtcClock() {
  const time = formatTimeZulu(useNow());
  return (
    <span className="figure mr-4 ml-auto text-xs text-muted">
      {time.slice(0, -1)}
      <span className="text-faint">z</span>
    </span>
  );
}

/** The strip that stands in for the system's title bar. */
export function TitleBar() {
  // Before there is a pilot no simulator has been chosen, so a link that is down is nothing to mend.
  const linkMatters = usePilot().pilot !== null;
  return (
    <WindowStrip>
      <div className="ml-1 flex [app-region:no-drag]">{linkMatters && <SimStatusIndicator />}</div>
      <UtcClock />
    </WindowStrip>
  );
}
