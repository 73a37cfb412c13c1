/*
 * Works out where each column of a section starts and how large its seats are, before anything is
 * placed on a deck. Every section is first measured at its natural size, then compared with the
 * economy section, which sets the widest a section may be.
 */
import type { SeatSection } from '../seating/seatMapModel.ts';
import { AISLE_WIDTH, BUSINESS_HEIGHT, BUSINESS_ROW_GAP, BUSINESS_WIDTH, ROW_GAP, SEAT_GAP } from './measures.ts';

/** A section with the measures of its seats. */
export interface SizedSection extends SeatSection {
  columnXs: number[];
  width: number;
  seatW: number;
  seatH: number;
  rowGap: number;
}

/** A section that would be wider than economy is narrowed to it; its seats keep their depth. */
export function sizeSections(sections: SeatSection[], seatSize: number): SizedSection[] {
  const natural = sections.map((section) => measure(section, seatSize));
  // Without an economy section the limit is infinite and nothing is narrowed.
  const limit = natural.find(({ cabin }) => cabin === 'economy')?.width ?? Number.POSITIVE_INFINITY;
  return natural.map((section) => (section.width > limit ? narrowed(section, limit) : section));
}

function measure(section: SeatSection, seatSize: number): SizedSection {
  const isBusiness = section.cabin === 'business';
  const seatW = seatSize * (isBusiness ? BUSINESS_WIDTH : 1);
  const columnXs: number[] = [];
  let cursor = 0;
  // Aisles get an x as well, so columnXs has the same indexes as a row's slots.
  for (let column = 0; column < section.abreast + section.aislesAt.length; column++) {
    columnXs.push(cursor);
    cursor += section.aislesAt.includes(column) ? seatSize * AISLE_WIDTH : seatW + SEAT_GAP;
  }
  return {
    ...section,
    columnXs,
    width: Math.max(seatW, cursor - SEAT_GAP),
    seatW,
    seatH: seatSize * (isBusiness ? BUSINESS_HEIGHT : 1),
    rowGap: isBusiness ? BUSINESS_ROW_GAP : ROW_GAP,
  };
}

function narrowed(section: SizedSection, width: number): SizedSection {
  // At seat size 12, business 2-2 measures 89.7 and economy 2-3 measures 80.2, so the scale is
  // about 0.89 and a seat goes from 18 to 16.1 wide. The gaps shrink along with it.
  const scale = width / section.width;
  return { ...section, width, seatW: section.seatW * scale, columnXs: section.columnXs.map((x) => x * scale) };
}
