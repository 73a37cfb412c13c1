/*
 * Draws one deck as SVG from geometry that is already worked out: hull, label, service bands,
 * seats and the marks in the gutter. SVG paints in document order, so the filled hull has to come
 * first or it would cover the rest. When the whole picture is turned on its side, shapes simply
 * turn with it, while every visible text goes through `UprightText` to stay level.
 */
import type { ComponentProps, ReactNode } from 'react';
import type { DeckGeometry, ServiceBand, ServiceUnit } from './geometry.ts';
import { PADDING, WALL_INSET } from './measures.ts';

interface DeckDrawingProps {
  deck: DeckGeometry;
  labelled: boolean;
  /** The picture lies on its side, so its texts are turned back. */
  turned: boolean;
  /** The seats. */
  children: ReactNode;
}

export function DeckDrawing({ deck, labelled, turned, children }: DeckDrawingProps) {
  return (
    <g>
      <Fuselage deck={deck} />
      {labelled && <DeckLabel deck={deck} turned={turned} />}
      {deck.bands.map((band) => (
        <Band key={band.y} band={band} turned={turned} />
      ))}
      {children}
      {deck.gutter.map(({ y, text, tag }) => (
        <UprightText
          key={y}
          x={deck.x - (turned ? 9 : 4)}
          y={y}
          turned={turned}
          dy={3.6}
          textAnchor={turned ? 'middle' : 'end'}
          fontSize={10}
          className={tag ? 'fill-accent-bright font-bold' : 'fill-faint'}
        >
          {text}
        </UprightText>
      ))}
    </g>
  );
}

/**
 * Each door is a pair of short strokes across the left and right walls, all joined in a single
 * path. The bulkhead line appears only on a deck with a closed flight deck.
 */
function Fuselage({ deck: { outline, x, width, bulkheadY, doors } }: { deck: DeckGeometry }) {
  const right = x + width;
  return (
    <g className="stroke-border-strong">
      <path d={outline} strokeWidth={1.25} className="fill-raised" />
      {bulkheadY !== null && <path d={`M${x + WALL_INSET} ${bulkheadY}H${right - WALL_INSET}`} />}
      <path
        d={doors.map((y) => `M${x - 1} ${y}H${x + WALL_INSET}M${right - WALL_INSET} ${y}H${right + 1}`).join('')}
        strokeWidth={2}
        strokeLinecap="round"
        className="stroke-faint"
      />
    </g>
  );
}

/** Ahead of the nose there is no room for a level text, so on its side the label stands in the gutter under the nose. */
function DeckLabel({ deck, turned }: { deck: DeckGeometry; turned: boolean }) {
  // `x` and `y` are in the upright drawing even when it is turned, so a smaller `x` means lower on
  // the screen.
  return (
    <UprightText
      x={turned ? deck.x - 12.6 : deck.x + deck.width / 2}
      y={turned ? PADDING : deck.top - 5}
      turned={turned}
      textAnchor={turned ? 'start' : 'middle'}
      fontSize={9}
      className="fill-faint font-semibold"
    >
      {deck.deck === 'main' ? 'MAIN DECK' : 'UPPER DECK'}
    </UprightText>
  );
}

/**
 * Without units the band is a curtain, a dashed line halfway down its height.
 */
function Band({ band, turned }: { band: ServiceBand; turned: boolean }) {
  if (band.units.length === 0) {
    const curtain = `M${band.x} ${band.y + band.height / 2}h${band.width}`;
    return <path d={curtain} strokeDasharray="2 2" className="stroke-faint" />;
  }
  // The units stay 1.5 clear of both edges of the band, hence 3 less in height.
  return band.units.map((unit) => (
    <Monument key={unit.x} unit={unit} y={band.y + 1.5} height={band.height - 3} turned={turned} />
  ));
}

interface MonumentProps {
  unit: ServiceUnit;
  y: number;
  height: number;
  turned: boolean;
}

function Monument({ unit: { kind, x, width }, y, height, turned }: MonumentProps) {
  // Three lines that split a galley into four equal parts: at `x` 10 and width 40 they stand at
  // 20, 30 and 40.
  const trolleys = [0.25, 0.5, 0.75].map((share) => `M${x + share * width} ${y}v${height}`).join('');
  return (
    <g strokeWidth={0.6} className="stroke-border-strong">
      <title>{kind === 'galley' ? 'Galley' : 'Lavatory'}</title>
      <rect x={x} y={y} width={width} height={height} rx={1.5} className="fill-border" />
      {kind === 'galley' ? (
        <path d={trolleys} />
      ) : (
        <UprightText
          x={x + width / 2}
          y={y + height / 2}
          turned={turned}
          dy={3.2}
          textAnchor="middle"
          fontSize={9}
          className="fill-muted stroke-none font-semibold"
        >
          WC
        </UprightText>
      )}
    </g>
  );
}

/**
 * The quarter turn around the text's own anchor cancels the picture's turn the other way, so the
 * anchor stays put. `turned` is taken out of the props to keep it off the DOM element.
 */
function UprightText({ turned, ...text }: ComponentProps<'text'> & { x: number; y: number; turned: boolean }) {
  return <text transform={turned ? `rotate(90 ${text.x} ${text.y})` : undefined} {...text} />;
}
