import { useState } from 'react';
import { scheduleApi } from '#renderer/data/clients.ts';
import type { AirlineSchedule } from '#shared/airlines/airlineSchedule.ts';
import type { SchedulePrefs } from '#shared/airlines/schedulePrefs.ts';
import { errorMessage } from '#shared/errorMessage.ts';

const NO_BLOCK_BUILT =
  'Crew planning could not build a block on those settings. Try another aircraft, a different length, or fewer legs.';

type Request = 'skip' | 'preview' | 'accept';

/** Handing a leg back, and building and taking on a block: one request at a time, with one failure text. */
export function useScheduleRequests(reloadBlock: () => Promise<void>, onNewBlock: () => void) {
  const [underWay, setUnderWay] = useState<Request | null>(null);
  const [error, setError] = useState<string | null>(null);
  const [skipIndex, setSkipIndex] = useState<number | null>(null);
  const [generatorOpen, setGeneratorOpen] = useState(false);
  const [preview, setPreview] = useState<AirlineSchedule | null>(null);

  async function send(request: Request, perform: () => Promise<void>) {
    setUnderWay(request);
    setError(null);
    try {
      await perform();
    } catch (failure) {
      setError(errorMessage(failure));
    } finally {
      setUnderWay(null);
    }
  }

  function showGenerator(open: boolean) {
    setGeneratorOpen(open);
    setPreview(null);
    setError(null);
  }

  const skip = (index: number) =>
    send('skip', async () => {
      await scheduleApi.skipLeg(index).finally(() => setSkipIndex(null));
      await reloadBlock();
    });

  const build = (prefs: SchedulePrefs) =>
    send('preview', async () => {
      const built = await scheduleApi.preview(prefs);
      setPreview(built);
      if (!built) setError(NO_BLOCK_BUILT);
    });

  const takeOn = () =>
    send('accept', async () => {
      await scheduleApi.accept();
      showGenerator(false);
      onNewBlock();
      await reloadBlock();
    });

  return { underWay, error, skipIndex, setSkipIndex, skip, generatorOpen, showGenerator, preview, build, takeOn };
}
