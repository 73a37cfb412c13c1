import { types } from 'node:util';

/**
 * What a page gets of a value that its preload script exposes: copies, in which classes lose their methods and errors
 * all but their message, and functions whose arguments and results are copied in turn.
 */
export function passToPage(value: unknown): unknown {
  if (typeof value === 'function') return (...args: unknown[]) => passToPage(value(...args.map(passToPage)));
  if (types.isPromise(value)) {
    return value.then(passToPage, (reason) => {
      throw passToPage(reason);
    });
  }
  if (types.isNativeError(value)) return new Error(value.message);
  if (Array.isArray(value)) return value.map(passToPage);
  if (Object.prototype.toString.call(value) !== '[object Object]') return structuredClone(value);
  return Object.fromEntries(Object.entries(value as object).map(([key, member]) => [key, passToPage(member)]));
}

export function deepFreeze<Value>(value: Value): Value {
  if (typeof value === 'object' && value !== null) Object.values(value).forEach(deepFreeze);
  return Object.freeze(value);
}
