import { HOUR_MS, MINUTE_MS } from '#shared/math/durations.ts';
import type { Careers } from '../careers/prepareCareers.ts';
import type { Figures } from '../figures.ts';
import { ClockedProgram, FRAME_MS } from '../rig/ClockedProgram.ts';
import { mean, percentile } from '../statistics.ts';

/** Every frame of the haul, ten to the second, on the career of 5,000 flights. */
export async function measureLongFlight({
  briefed,
  haul,
  haulStartsAt,
}: Careers): Promise<Pick<Figures, 'frameP99Ms' | 'frameGrowth' | 'mainRssMb'>> {
  await using program = await ClockedProgram.start(briefed, haulStartsAt);
  const { costsMs, rssBytes } = await program.fly(haul);
  if (costsMs.length * FRAME_MS < 14 * HOUR_MS) throw new Error('The flight was shorter than 14 hours.');

  const meanBetween = (fromMs: number, toMs: number) => mean(costsMs.slice(fromMs / FRAME_MS, toMs / FRAME_MS));
  const early = meanBetween(0, 10 * MINUTE_MS);
  // The first minutes also pay for compiling the code, so hour 2 is printed as the stricter yardstick.
  const warm = meanBetween(HOUR_MS, 2 * HOUR_MS);
  const late = meanBetween(13 * HOUR_MS, 14 * HOUR_MS);
  console.log(
    `${costsMs.length} frames: ${early.toFixed(3)} ms each in the first 10 minutes, ${warm.toFixed(3)} in hour 2, ${late.toFixed(3)} in hour 14`,
  );
  return { frameP99Ms: percentile(costsMs, 99), frameGrowth: late / early, mainRssMb: rssBytes / 1e6 };
}
