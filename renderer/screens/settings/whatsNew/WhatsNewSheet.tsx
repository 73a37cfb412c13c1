/*
 * Shows the bundled changelog in a dialog, newest release first. The Markdown is built in as raw
 * text, parsed into releases and cut off at the installed version. A changelog with nothing up to
 * that version gives a short message instead.
 */
import { Chip } from '#renderer/ui/Chip.tsx';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { CardHeader } from '#renderer/ui/page/CardHeader.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import changelog from '../../../../CHANGELOG.md?raw';
import { parseChangelog, releasesUpTo } from './changelog.ts';
import { ReleaseNotes } from './ReleaseNotes.tsx';

export function WhatsNewSheet({ installedVersion, onClose }: { installedVersion: string; onClose: () => void }) {
  // Releases above the installed version are dropped, but the version itself need not have a
  // heading. A copy of 0.10.0-beta.1 without one lists 0.9.4 and older, and no release carries the
  // "Installed" chip, which needs an exact match.
  const releases = releasesUpTo(parseChangelog(changelog), installedVersion);
  return (
    <Modal open size="lg" onClose={onClose}>
      <DialogHeader band eyebrow="Release notes" title="What's new" />
      <DialogBody>
        {releases.length === 0 && <CenteredMessage>This version came without release notes.</CenteredMessage>}
        {releases.map(({ version, date, notes }) => (
          <section key={version}>
            <CardHeader
              level={3}
              title={`Version ${version}`}
              subtitle={date}
              action={version === installedVersion && <Chip tone="success">Installed</Chip>}
              className="mb-3"
            />
            <ReleaseNotes notes={notes} />
          </section>
        ))}
      </DialogBody>
    </Modal>
  );
}
