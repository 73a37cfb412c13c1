import { RefreshCw, Sparkles } from 'lucide-react';
import { useState } from 'react';
import { RestartButton } from '#renderer/features/updates/RestartButton.tsx';
import { UpdateProgress } from '#renderer/features/updates/UpdateProgress.tsx';
import { type Updates, useUpdates } from '#renderer/features/updates/useUpdates.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { SectionLabel } from '#renderer/ui/form/SectionLabel.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { SkeletonRows } from '#renderer/ui/status/SkeletonRows.tsx';
import type { UpdateStatus } from '#shared/updates/updateStatus.ts';
import { SettingGroup, SwitchRow } from './SettingRows.tsx';
import { ReleaseNotes } from './whatsNew/ReleaseNotes.tsx';
import { WhatsNewSheet } from './whatsNew/WhatsNewSheet.tsx';

interface VersionProps {
  status: UpdateStatus;
  updates: Updates;
}

function UpdateAction({ status: { phase }, updates }: VersionProps) {
  if (phase === 'downloaded') return <RestartButton updates={updates} />;
  if (phase === 'unsupported' || phase === 'downloading') return null;
  return (
    <Button icon={<RefreshCw />} busy={updates.checking} onClick={updates.check}>
      Check for updates
    </Button>
  );
}

function Version({ status, updates }: VersionProps) {
  const { dateTime } = useFormat();
  const [sheetOpen, setSheetOpen] = useState(false);
  return (
    <>
      <div className="mb-4 flex items-start gap-8">
        <Figure label="Installed version" size="lg">
          {status.currentVersion}
        </Figure>
        {status.lastCheckedAt !== null && (
          <Figure label="Last checked" size="sm">
            {dateTime(status.lastCheckedAt)}
          </Figure>
        )}
        <Button icon={<Sparkles />} className="ml-auto self-center" onClick={() => setSheetOpen(true)}>
          What's new
        </Button>
      </div>
      <UpdateProgress
        status={status}
        inFlight={updates.inFlight}
        action={<UpdateAction status={status} updates={updates} />}
      />
      {status.releaseNotes.length > 0 && (
        <>
          <SectionLabel className="mb-2">New in {status.newVersion ?? 'this update'}</SectionLabel>
          <ReleaseNotes notes={status.releaseNotes} />
        </>
      )}
      {sheetOpen && <WhatsNewSheet installedVersion={status.currentVersion} onClose={() => setSheetOpen(false)} />}
    </>
  );
}

export function AccountPanel() {
  const updates = useUpdates();
  const { status, error } = updates;
  return (
    <>
      {error && <ActionErrorBanner message={error} />}
      <Card title="Version and updates">
        {status && <Version status={status} updates={updates} />}
        {!status && !error && <SkeletonRows label="Loading the update status" rows={2} />}
      </Card>
      <SettingGroup title="Privacy">
        <SwitchRow
          setting="analytics.enabled"
          label="Share usage data"
          hint="Tells us which features are used. Switched off, only one signal at launch remains. The Privacy Policy under About lists all of it."
        />
      </SettingGroup>
    </>
  );
}
