import { type Dispatch, type SetStateAction, useEffect, useState } from 'react';
import { z } from 'zod/mini';

// The page's content security policy forbids the generated code that zod would otherwise try first.
z.config({ jitless: true });

function readStored<T>(key: string, schema: z.ZodMiniType<T>, fallback: T): T {
  try {
    const text = localStorage.getItem(key);
    return text === null ? fallback : schema.parse(JSON.parse(text));
  } catch {
    // A view preference is not worth an error: unreadable storage and outdated data both start afresh.
    return fallback;
  }
}

function writeStored(key: string, value: unknown): void {
  try {
    localStorage.setItem(key, JSON.stringify(value));
  } catch (error) {
    console.warn(`[renderer] could not store ${key}:`, error);
  }
}

/**
 * `useState` for a view preference, kept as JSON in local storage under a constant key. What fails the schema gives
 * `fallback`; give a field its own `z.catch(…)` to keep the fields beside it.
 */
export function useStoredState<T>(
  key: string,
  schema: z.ZodMiniType<T>,
  fallback: T,
): [T, Dispatch<SetStateAction<T>>] {
  const [value, setValue] = useState(() => readStored(key, schema, fallback));
  useEffect(() => writeStored(key, value), [key, value]);
  return [value, setValue];
}
