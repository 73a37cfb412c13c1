/*
 * Turns the command line into typed options in two steps: `parseArgs` splits the arguments into
 * strings and flags, then a Zod schema converts them, checks their ranges and fills in defaults.
 * Both steps throw on bad input, which leaves the caller one kind of failure to handle.
 */
import { parseArgs } from 'node:util';
import { z } from 'zod';
import { FAULTS } from './flight/flightPlan.ts';

/**
 * The fault names come from `FAULTS` in rows of six, six and the rest, so a fault added at the end
 * of that list shows up in the last row.
 */
export const USAGE = `Flies one scripted flight for Velantra to follow.

  npm run fake-sim -- --protocol xplane --from EHAM --to EGLL --speed 30

  --protocol   simconnect, xplane or bridge (default: bridge)
  --from, --to ICAO codes of the airports
  --divert     ICAO code of an airport to land at instead
  --aircraft   type code (default: A320)
  --speed      seconds of flight for each real second (default: 1)
  --touchdown  feet per minute (default: 150, or 1500 in a crash)
  --fault      may be repeated: ${FAULTS.slice(0, 6).join(', ')},
               ${FAULTS.slice(6, 12).join(', ')},
               ${FAULTS.slice(12).join(', ')}
  --port       default: 5500 for simconnect, 8086 for xplane, 7891 for bridge
  --now        leave at once, without waiting for Enter`;

const code = z.string().toUpperCase();

/**
 * Numbers arrive as text, hence the coercion: `--speed 30` gives 30, while `--speed 0` is refused
 * because a flight has to advance.
 */
const cliOptions = z.object({
  protocol: z.enum(['simconnect', 'xplane', 'bridge']).default('bridge'),
  from: code,
  to: code,
  divert: code.optional(),
  aircraft: code.default('A320'),
  speed: z.coerce.number().positive().default(1),
  touchdown: z.coerce.number().min(-3000).max(3000).optional(),
  fault: z.array(z.enum(FAULTS)).default([]),
  port: z.coerce.number().int().min(0).max(65_535).optional(),
  now: z.boolean().default(false),
});

export type CliOptions = z.infer<typeof cliOptions>;

export function parseCliOptions(args: string[]): CliOptions {
  const text = { type: 'string' } as const;
  // Unknown options and stray words throw here, before the schema runs. A negative value needs the
  // equals sign, as in `--touchdown=-200`, since `-200` on its own looks like another option.
  const { values } = parseArgs({
    args,
    options: {
      protocol: text,
      from: text,
      to: text,
      divert: text,
      aircraft: text,
      speed: text,
      touchdown: text,
      fault: { ...text, multiple: true },
      port: text,
      now: { type: 'boolean' },
    },
  });
  const parsed = cliOptions.safeParse(values);
  if (parsed.success) return parsed.data;
  // Lists every problem at once, one a line, under the name of its option.
  throw new Error(parsed.error.issues.map(({ path, message }) => `--${String(path[0])}: ${message}`).join('\n'));
}
