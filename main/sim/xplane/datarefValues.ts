import { numericOrNull } from '#shared/looseJson.ts';
import { bytesToText } from '../bytesToText.ts';

export type DatarefValue = number | readonly number[] | string;

/** The latest value of every dataref, by name. */
export type DatarefValues = ReadonlyMap<string, DatarefValue>;

const BASE64 = /^[A-Za-z0-9+/]*={0,2}$/;

/** Decodes a value from the wire; byte arrays (type "data") come as Base64 or as a list and are read as text. */
export function decodeValue(value: unknown, valueType: string | undefined): DatarefValue | null {
  const isBytes = valueType === 'data';
  if (typeof value === 'number') return value;
  if (typeof value === 'string')
    return isBytes && BASE64.test(value) ? bytesToText(Buffer.from(value, 'base64')) : value;
  if (!Array.isArray(value) || !value.every((element) => typeof element === 'number')) return null;
  return isBytes ? bytesToText(Buffer.from(value)) : value;
}

/** A finite number: the value itself, or its element at `index` when it is a list. */
export function num(values: DatarefValues, name: string, index = 0): number | null {
  const value = values.get(name);
  return numericOrNull(typeof value === 'object' ? value[index] : value);
}

export function text(values: DatarefValues, name: string): string {
  const value = values.get(name);
  return typeof value === 'string' ? value.trim() : '';
}

export function flag(values: DatarefValues, name: string, index = 0): boolean {
  return (num(values, name, index) ?? 0) !== 0;
}

export function anyOf(values: DatarefValues, name: string, count: number): boolean {
  for (let index = 0; index < count; index++) {
    if (flag(values, name, index)) return true;
  }
  return false;
}

export function anyAbove(values: DatarefValues, name: string, threshold: number): boolean {
  const value = values.get(name);
  if (typeof value === 'object') return value.some((element) => element > threshold);
  return typeof value === 'number' && value > threshold;
}
