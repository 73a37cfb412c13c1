import type { z } from 'zod';
import { MEMBERS, type RequestArgs, type RequestChannel, type RequestResult } from '#api/table.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import { desktop } from './shell.ts';
import { damageFailure, storageFailure } from './storageFailure.ts';

/** One schema for each argument that the table declares, and none that would refuse what the page may send. */
type SchemasFor<Args extends unknown[]> = {
  [Index in keyof Args]-?: z.ZodType & { decode: (argument: Args[Index]) => unknown };
};
type Parsed<Schemas> = Extract<{ [Index in keyof Schemas]: z.output<Schemas[Index]> }, unknown[]>;

const DEVELOPMENT_CHANNELS = new Set(
  MEMBERS.filter((member) => member.kind === 'request' && member.developmentOnly).map((member) => member.channel),
);

/**
 * Answers a request channel. The handler sees only arguments that passed their schemas, and whatever it throws is the
 * sentence that the player reads. A development channel is left without a handler in a release build.
 */
export function handle<Channel extends RequestChannel, Schemas extends SchemasFor<RequestArgs<Channel>> & z.ZodType[]>(
  channel: Channel,
  schemas: [...Schemas],
  handler: (...args: Parsed<Schemas>) => RequestResult<Channel> | Promise<RequestResult<Channel>>,
): void {
  if (DEVELOPMENT_CHANNELS.has(channel) && !desktop().isDevelopment) return;
  desktop().serve(channel, async (args) => {
    try {
      const parsed = schemas.map((schema, index) => parseArgument(schema, args[index], index));
      return await handler(...(parsed as Parsed<Schemas>));
    } catch (error) {
      console.error(`[ipc] ${channel} failed:`, errorMessage(error));
      // A plain Error, because a failure crosses as its `toString()` and the page strips no other kind's name.
      throw new Error(storageFailure(error) ?? damageFailure(error) ?? errorMessage(error), { cause: error });
    }
  });
}

function parseArgument(schema: z.ZodType, value: unknown, index: number): unknown {
  const parsed = schema.safeParse(value);
  if (parsed.success) return parsed.data;
  const [issue] = parsed.error.issues;
  const place = issue?.path.join('.') || `argument ${index + 1}`;
  throw new Error(`The request was not understood (${place}: ${issue?.message}).`);
}
