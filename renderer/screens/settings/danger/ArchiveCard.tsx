/*
 * Lets the player write the current career to a file and then shows where it went and how large it
 * is. The button runs one action, and useAction supplies its busy state and error.
 */
import { Download } from 'lucide-react';
import { useState } from 'react';
import { careerArchiveApi } from '#renderer/data/clients.ts';
import { useAction } from '#renderer/data/useAction.ts';
import { formatBytes } from '#renderer/format/numbers.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { ActionRow } from '../SettingRows.tsx';
import { FilePath } from './FilePath.tsx';

export function ArchiveCard() {
  const [saved, setSaved] = useState<{ path: string; bytes: number } | null>(null);
  const { run, busy, error } = useAction(async () => {
    // Clears the previous result first, so an older path does not stand beside a running or failed
    // backup. If the write fails, the second call is never reached and only the error banner
    // shows.
    setSaved(null);
    setSaved(await careerArchiveApi.write());
  });
  // The tighter bottom padding applies only while the row is the last thing in the card. Once a
  // banner or notice follows, the card keeps its normal padding.
  return (
    <Card title="Backup" headerClassName="mb-1" className={saved || error ? undefined : 'pb-1.5'}>
      <ActionRow
        label="Save this career to a file"
        hint="Pilot, ratings, fleet, logbook, mail and finances. Import career on the Careers page reads it back, here or on another computer."
      >
        <Button icon={<Download />} busy={busy} onClick={() => run()}>
          Back up career
        </Button>
      </ActionRow>
      {error && <ActionErrorBanner message={error} />}
      {saved && (
        <Notice role="status" tone="success" title={`Career saved (${formatBytes(saved.bytes)})`}>
          <FilePath path={saved.path} />
        </Notice>
      )}
    </Card>
  );
}
