/*
 * Lays a pair of buttons over the map's lower left corner to choose between the plain and the
 * satellite style. The choice lives with the caller: a click reports a style, and the pressed look
 * follows `value`. Pressing the active button reports its style again.
 */
import { cx } from '../cx.ts';
import type { MapStyle } from './mapStyle.ts';

interface MapStyleToggleProps {
  value: MapStyle;
  onChange: (style: MapStyle) => void;
  className?: string;
}

export function MapStyleToggle({ value, onChange, className }: MapStyleToggleProps) {
  return (
    <fieldset
      aria-label="Map style"
      data-map-cover
      className={cx(
        'night absolute bottom-2 left-2 z-1000 flex overflow-hidden rounded-md border border-border-strong bg-canvas/80 text-mini font-medium backdrop-blur-sm',
        className,
      )}
    >
      <Btn label="Map" active={value === 'map'} onClick={() => onChange('map')} />
      <Btn label="Satellite" active={value === 'satellite'} onClick={() => onChange('satellite')} />
    </fieldset>
  );
}

/**
 * The focus outline is drawn inwards because the fieldset hides what overflows it.
 */
function Btn({ label, active, onClick }: { label: string; active: boolean; onClick: () => void }) {
  return (
    <button
      type="button"
      aria-pressed={active}
      onClick={onClick}
      className={cx(
        'h-6.5 px-2.5 -outline-offset-2 transition-colors',
        active ? 'bg-accent/20 text-accent-bright' : 'text-muted hover:bg-raised hover:text-strong',
      )}
    >
      {label}
    </button>
  );
}
