import type { RequestArgs, RequestChannel, RequestResult } from '#api/table.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';

export interface Call {
  channel: RequestChannel;
  args: unknown[];
}

export function call<Channel extends RequestChannel>(channel: Channel, ...args: RequestArgs<Channel>): Call {
  return { channel, args };
}

/** A running main process, as its page and its simulator see it. */
export abstract class Rig {
  readonly dataDir: string;

  constructor(dataDir: string) {
    this.dataDir = dataDir;
  }

  abstract send(call: Call): Promise<unknown>;

  /** Completes when the program has heard the frame. */
  abstract show(frame: SimSnapshot): Promise<void>;

  /** What the next file chooser answers. */
  abstract choose(path: string): void;

  ask<Channel extends RequestChannel>(channel: Channel, ...args: RequestArgs<Channel>) {
    return this.send({ channel, args }) as Promise<RequestResult<Channel>>;
  }
}
