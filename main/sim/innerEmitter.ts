import { EventEmitter } from 'node:events';

/** Reaches an emitter that a library keeps private, where its failures would otherwise go unheard and be fatal. */
export function innerEmitter(owner: object, ...path: string[]): EventEmitter {
  const found = path.reduce<unknown>((parent, key) => Reflect.get(Object(parent), key), owner);
  if (found instanceof EventEmitter) return found;
  throw new Error(`${owner.constructor.name} no longer keeps an emitter at ${path.join('.')}.`);
}
