import { round } from './rounding.ts';

export const KG_TO_LB = 2.2046226218;
export const LB_TO_KG = 0.45359237;

export type WeightUnit = 'kg' | 'lb';

export function weightUnitFromSetting(setting: string): WeightUnit {
  return setting === 'lb' ? 'lb' : 'kg';
}

/** A mass as mail and advisories quote it: "2,205 lb". */
export function formatMass(kg: number, unit: WeightUnit): string {
  return `${round(unit === 'lb' ? kg * KG_TO_LB : kg).toLocaleString('en-US')} ${unit}`;
}
