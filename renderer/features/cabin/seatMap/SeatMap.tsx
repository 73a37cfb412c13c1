/*
 * Draws an aircraft's cabin with its passengers in their seats. The aircraft and the head count
 * give a seat model, which goes two ways: to the layout, which gives each slot a box, and to the
 * seat assignment, which gives slots their occupants. The two meet again by slot id when the seats
 * are drawn. Each step is memoised on its inputs, so a new seat size redoes the layout but not the
 * assignment.
 */
import { useMemo } from 'react';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { seatedFor } from '#shared/aircraft/reference.ts';
import type { PassengerLoad } from '#shared/people/roster.ts';
import { buildGroupColors } from '../cabinLook.ts';
import { assignSeats } from '../seating/assignSeats.ts';
import { buildSeatMap } from '../seating/seatMapModel.ts';
import { DeckDrawing } from './DeckDrawing.tsx';
import { layoutSeatMap } from './layoutSeatMap.ts';
import { DEFAULT_SEAT } from './measures.ts';
import { Seat } from './Seat.tsx';
import { CREW_TONE, describeCabin, seatLabel, seatTone } from './seatLook.ts';

interface SeatMapProps {
  aircraft: AircraftType;
  /** Without it every seat is empty. */
  pax?: PassengerLoad;
  /**
   * In drawing units, before the layout enlarges the seats of small aircraft.
   */
  seatSize?: number;
  /** Vertical is nose up; horizontal is nose left, with the A seats at the bottom. */
  orientation?: 'vertical' | 'horizontal';
}

/** The cabin from above, at one pixel to a drawing unit: give it a box that scrolls. */
export function SeatMap({ aircraft, pax, seatSize = DEFAULT_SEAT, orientation = 'vertical' }: SeatMapProps) {
  const aboard = pax?.total ?? 0;
  // Depends on the number aboard, not on `pax` itself, so another load with the same total keeps
  // the model and the layout.
  const model = useMemo(() => buildSeatMap(seatedFor(aircraft, aboard)), [aircraft, aboard]);
  const { width, height, decks } = useMemo(() => layoutSeatMap(model, seatSize), [model, seatSize]);
  // Stays undefined without a load, and every lookup below then finds no occupant.
  const occupants = useMemo(() => pax && assignSeats(model, pax), [model, pax]);
  const groupColors = useMemo(() => buildGroupColors(pax?.manifest ?? []), [pax?.manifest]);
  // Turning maps a point (x, y) to (y, width - x): the nose, at small y, comes to the left and the
  // aircraft's left side to the bottom. Width and height of the picture swap to match.
  const turned = orientation === 'horizontal';
  return (
    <svg
      role="img"
      aria-label={describeCabin(aircraft.name, model.totalSeats, pax)}
      width={turned ? height : width}
      height={turned ? width : height}
      className="figure mx-auto shrink-0"
    >
      <g transform={turned ? `translate(0 ${width}) rotate(-90)` : undefined}>
        {decks.map((deck) => (
          <DeckDrawing key={deck.deck} deck={deck} labelled={decks.length > 1} turned={turned}>
            {deck.cockpit.map((box) => (
              <Seat key={box.slot.id} box={box} tone={CREW_TONE} label={box.slot.label} />
            ))}
            {deck.seats.map((box) => (
              <Seat
                key={box.slot.id}
                box={box}
                tone={seatTone(box.slot, occupants?.get(box.slot.id), groupColors)}
                label={seatLabel(box.slot, occupants?.get(box.slot.id), pax?.manifest ?? [])}
              />
            ))}
          </DeckDrawing>
        ))}
      </g>
    </svg>
  );
}
