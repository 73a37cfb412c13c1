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
  return (
    <WindowStrip>
      <div className="ml-1 flex [app-region:no-drag]">
        <SimStatusIndicator />
      </div>
      <UtcClock />
    </WindowStrip>
  );
}
