/*
 * Turns an aircraft type into the worded cells of one detail section. specCells gathers the type's
 * specs and reference record once and hands them to the builder for the section, which words its
 * cells through cell and measure. A figure that is not on record travels as null or undefined up
 * to cell, which settles on null, so the builders keep a place for it instead of dropping it.
 */
import { engineTypeLabels, wakeCategoryLabels } from '#renderer/format/labels.ts';
import { formatNumber } from '#renderer/format/numbers.ts';
import { formatFlightLevel } from '#renderer/format/units.ts';
import type { Formatters } from '#renderer/format/useFormat.ts';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { findFamilyProduction, findManufacturer, findManufacturerWorkforce } from '#shared/aircraft/manufacturers.ts';
import {
  type AircraftReference,
  findAircraftReference,
  fuelCapacityKg,
  ratingToWeight,
  totalEngineRating,
} from '#shared/aircraft/reference.ts';
import { type AircraftSpecs, findAircraftSpecs, productionStatusLabel } from '../aircraftSpecs.ts';
import type { DetailSection } from './sections.ts';

export interface SpecCell {
  label: string;
  /** Null when the tables lack the figure. */
  value: string | null;
  note: string | null;
}

/**
 * Asking for just these formatters lets a caller outside React, such as the test, pass plain
 * functions.
 */
type SpecFormatters = Pick<Formatters, 'currency' | 'distance' | 'weight'>;

/**
 * A missing specs record has already become an empty object here, but a missing reference stays
 * null, so the builders must allow for it.
 */
interface Sources {
  type: AircraftType;
  specs: AircraftSpecs;
  reference: AircraftReference | null;
  format: SpecFormatters;
}

/**
 * Only null and undefined count as missing. Zero becomes "0", which is how a type with none built
 * still shows a figure.
 */
function cell(label: string, value: string | number | null | undefined, note: string | null = null): SpecCell {
  return { label, value: value?.toString() ?? null, note };
}

/**
 * Takes undefined as missing, which is also what reading a field through a null reference yields.
 * 1160 with "kt" gives "1,160 kt".
 */
function measure(figure: number | undefined, unit: string): string | null {
  return figure === undefined ? null : `${formatNumber(figure)} ${unit}`;
}

function production({ type, specs, format }: Sources): SpecCell[] {
  return [
    cell('First flight', specs.firstFlightYear),
    cell('Introduction', specs.introducedYear),
    cell('Built', specs.numberBuilt),
    cell('Status', productionStatusLabel(specs.productionStatus)),
    cell('Unit cost', format.currency(type.purchasePrice), 'in-game price'),
    cell('Assembly', findManufacturer(type.manufacturer)?.city),
  ];
}

function dimensions({ specs, reference }: Sources): SpecCell[] {
  return [
    cell('Length', measure(specs.lengthM, 'm')),
    cell('Wingspan', measure(specs.wingspanM, 'm')),
    cell('Height', measure(specs.heightM, 'm')),
    cell('Wing area', measure(reference?.wingAreaM2, 'm²')),
    cell('Cabin width', measure(reference?.cabinWidthM, 'm'), 'interior, widest point'),
    cell('Fuselage', measure(reference?.fuselageWidthM, 'm'), 'exterior'),
  ];
}

/**
 * MMO has three outcomes. No reference record gives a null value, a record whose mmo is null gives
 * "n/a" with a note that the limit is published as VMO, and a number such as 0.82 gives "M 0.82".
 */
function performance({ type, specs, reference, format }: Sources): SpecCell[] {
  // Flight levels count hundreds of feet, so a cruise at 60,000 ft becomes 600 and reads FL600.
  return [
    cell('Cruise', measure(type.cruiseSpeedKts, 'kt'), formatFlightLevel(Math.round(type.cruiseAltitudeFt / 100))),
    reference?.mmo === null ? cell('MMO', 'n/a', 'published as VMO') : cell('MMO', reference && `M ${reference.mmo}`),
    cell('Range', format.distance(type.rangeNm)),
    cell('Ceiling', measure(specs.serviceCeilingFt, 'ft')),
    cell('MTOW', format.weight(type.mtowKg)),
    cell('Min runway', measure(type.minRunwayM, 'm')),
  ];
}

function power({ type, reference, format }: Sources): SpecCell[] {
  // These two cells need no reference record, so they are shared by both returns. Without a record
  // the other four are listed with null values, which keeps the section at six cells.
  const engines = [cell('Engines', `${type.engineCount} ×`), cell('Type', engineText(type))];
  if (!reference)
    return [...engines, ...['Thrust', 'Fuel cap', 'Burn', 'Thrust / wt'].map((label) => cell(label, null))];

  // Engines rated in kW are worded as power and the others as thrust, in both the total and the
  // ratio label.
  const [rating, ratioNote] = reference.ratingUnit === 'kW' ? ['Power', 'kW per kg'] : ['Thrust', 'at MTOW'];
  const total = Math.round(totalEngineRating(reference, type.engineCount));
  return [
    ...engines,
    cell(rating, measure(total, reference.ratingUnit), 'all engines'),
    cell('Fuel cap', measure(reference.fuelCapacityL, 'L'), format.weight(fuelCapacityKg(reference, type.engineType))),
    cell('Burn', `${format.weight(reference.cruiseBurnKgH)}/h`, 'cruise reference'),
    cell(`${rating} / wt`, ratingToWeight(reference, type.engineCount, type.mtowKg).value.toFixed(3), ratioNote),
  ];
}

/**
 * A water figure of 0 is a known value: it reads "0 L" with the note "no galley". Testing it for
 * truthiness would confuse it with a missing one.
 */
function capacity({ type, reference, format }: Sources): SpecCell[] {
  return [
    cell('Typical', type.paxTypical, 'two-class'),
    cell('Max seats', type.paxMax, 'single-class'),
    cell('Cargo', reference && format.weight(reference.cargoKg), 'payload basis'),
    cell('Crew', reference?.flightCrew, 'flight deck'),
    cell('Wake cat', wakeCategoryLabels[type.icaoWake]),
    cell('Water', measure(reference?.waterL, 'L'), reference?.waterL === 0 ? 'no galley' : 'potable, planning'),
  ];
}

/**
 * The three lookups are independent, so a maker without a workforce record still shows its
 * founding year and country.
 */
function mfr({ type }: Sources): SpecCell[] {
  const maker = findManufacturer(type.manufacturer);
  const workforce = findManufacturerWorkforce(type.manufacturer);
  const orders = findFamilyProduction(type.code);
  return [
    cell('Founded', maker?.founded),
    cell('HQ', maker?.city),
    cell('Country', maker?.country),
    cell(
      'Employees',
      workforce && formatNumber(workforce.employees),
      workforce && `${workforce.organisation}, ${workforce.asOf}`,
    ),
    cell('Family orders', orders && formatNumber(orders.count)),
  ];
}

const BUILDERS = { production, dimensions, performance, power, capacity, mfr };

export function specCells(section: DetailSection['key'], type: AircraftType, format: SpecFormatters): SpecCell[] {
  // With no specs record every field reads as undefined, and the cells drawn from it come out null
  // without a check in each builder.
  const specs = findAircraftSpecs(type.code) ?? {};
  return BUILDERS[section]({ type, specs, reference: findAircraftReference(type.code), format });
}

/**
 * Prefers the engine model on record and falls back on the label of the engine type; GA6C, which
 * has no model, reads "Turbofan".
 */
export function engineText(type: AircraftType): string {
  return findAircraftSpecs(type.code)?.engineModel ?? engineTypeLabels[type.engineType];
}
