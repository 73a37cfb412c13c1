/*
 * Maps each channel name to a single handler and runs it on request, turning whatever goes wrong
 * on the way into a wrapped failure.
 */
import { wrapFailure } from '#api/requestFailure.ts';
import type { RequestHandler } from './shell.ts';

/** The channel layer of the shells that bring none. */
export class RequestRouter {
  readonly #handlers = new Map<string, RequestHandler>();

  get channels(): string[] {
    return [...this.#handlers.keys()];
  }

  serve(channel: string, handler: RequestHandler): void {
    if (this.#handlers.has(channel)) throw new Error(`Attempted to register a second handler for '${channel}'`);
    this.#handlers.set(channel, handler);
  }

  async answer(channel: string, args: unknown[]): Promise<unknown> {
    try {
      const handler = this.#handlers.get(channel);
      if (!handler) throw new Error(`No handler registered for '${channel}'`);
      // Without the await, a handler's rejected promise would leave this block before the catch
      // could wrap it.
      return await handler(args);
    } catch (error) {
      throw wrapFailure(channel, error);
    }
  }
}
