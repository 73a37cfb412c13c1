import { type Context, useContext } from 'react';

/** Reads a context that has no sensible default, failing with `complaint` outside its provider. */
export function useRequiredContext<T>(context: Context<T | null>, complaint: string): T {
  const value = useContext(context);
  if (value === null) throw new Error(complaint);
  return value;
}
