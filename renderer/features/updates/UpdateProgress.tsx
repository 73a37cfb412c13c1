/*
 * Renders an update status as a tinted box, leaving tone and text to `describeUpdate`. The
 * download bar depends on the phase alone, so a percentage left in the status shows nothing
 * outside a download.
 */
import type { ReactNode } from 'react';
import { cx } from '#renderer/ui/cx.ts';
import { ProgressBar } from '#renderer/ui/figures/ProgressBar.tsx';
import { StatusDot } from '#renderer/ui/status/StatusDot.tsx';
import { TONE_TINT } from '#renderer/ui/tone.ts';
import type { UpdateStatus } from '#shared/updates/updateStatus.ts';
import { describeUpdate } from './updateWording.ts';

interface UpdateProgressProps {
  status: UpdateStatus;
  inFlight: boolean;
  /**
   * Placed to the right of the text; the box gives it no behaviour of its own.
   */
  action?: ReactNode;
}

/** Where the update stands, in a headline and a sentence. */
export function UpdateProgress({ status, inFlight, action }: UpdateProgressProps) {
  // The accent tone also makes the dot pulse, so checking, available and downloading look active
  // while the other phases stay still.
  const { tone, headline, detail } = describeUpdate(status, inFlight);
  // A download that has not reported progress yet shows as 0%.
  const percent = status.progressPercent ?? 0;
  return (
    <div className={cx('rounded-xl border px-5 py-4', TONE_TINT[tone])}>
      <div className="flex items-center gap-4">
        <StatusDot tone={tone} pulse={tone === 'accent'} className="size-2.5" />
        <div role="status" className="min-w-0 flex-1">
          <div className="text-lead font-semibold text-strong">{headline}</div>
          <div className="mt-0.5 text-xs text-muted">{detail}</div>
        </div>
        {action}
      </div>
      {status.phase === 'downloading' && (
        <div className="mt-3 flex items-center gap-3">
          <ProgressBar label="Download" percent={percent} className="flex-1" />
          <span className="figure text-xs font-bold">{percent}%</span>
        </div>
      )}
    </div>
  );
}
