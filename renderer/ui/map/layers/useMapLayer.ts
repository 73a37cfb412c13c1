import type { Layer } from 'leaflet';
import { useEffect, useEffectEvent } from 'react';
import { useMap } from '../MapView.tsx';

/** The name of a colour role, such as "accent", "braid" or "runway". */
export type MapInk = string;

export const inkColor = (ink: MapInk) => `var(--${ink})`;

export interface LayerBehaviour {
  /** Shown on hover, always as text. */
  tooltip?: string;
  /** Follows the tooltip in a fainter tone. */
  tooltipNote?: string;
  /** Keeps the tooltip in view, as a label. */
  permanent?: boolean;
  onClick?: () => void;
}

/** Keeps a Leaflet layer on the map around the caller for as long as the caller is drawn. */
export function useMapLayer(
  layer: Layer,
  { tooltip, tooltipNote, permanent = false, onClick }: LayerBehaviour = {},
): void {
  const map = useMap();
  const click = useEffectEvent(() => onClick?.());

  useEffect(() => {
    const onLayerClick = () => click();
    layer.on('click', onLayerClick).addTo(map);
    return () => {
      layer.off('click', onLayerClick).remove();
    };
  }, [map, layer]);

  useEffect(() => {
    if (!tooltip) return;
    // Leaflet would read a string as markup.
    const content = document.createElement('span');
    content.textContent = tooltip;
    if (tooltipNote) {
      const note = { className: 'font-normal text-faint', textContent: ` · ${tooltipNote}` };
      content.append(Object.assign(document.createElement('span'), note));
    }
    layer.bindTooltip(content, { permanent, sticky: !permanent, direction: 'top', offset: [0, -4] });
    return () => {
      layer.unbindTooltip();
    };
  }, [layer, tooltip, tooltipNote, permanent]);
}
