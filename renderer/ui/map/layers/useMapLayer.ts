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
  onClick?: () => void;
}

/** A tooltip's text, and a note in a fainter tone, as an element: Leaflet would read a string as markup. */
export function tooltipContent(text: string, note?: string): HTMLElement {
  const content = Object.assign(document.createElement('span'), { textContent: text });
  if (note) {
    const fainter = { className: 'font-normal text-faint', textContent: ` · ${note}` };
    content.append(Object.assign(document.createElement('span'), fainter));
  }
  return content;
}

/** Keeps a Leaflet layer on the map around the caller for as long as the caller is drawn. */
export function useMapLayer(layer: Layer, { tooltip, tooltipNote, onClick }: LayerBehaviour = {}): void {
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
    layer.bindTooltip(tooltipContent(tooltip, tooltipNote), { sticky: true, direction: 'top', offset: [0, -4] });
    return () => {
      layer.unbindTooltip();
    };
  }, [layer, tooltip, tooltipNote]);
}
