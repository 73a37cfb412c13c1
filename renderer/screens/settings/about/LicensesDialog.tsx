/*
 * Lists the packages inside the app, each with its licence text folded away. The notices are a
 * virtual module that is imported when the dialog mounts, and useAsync turns that import into the
 * loading, error and data states drawn below.
 */
import { useAsync } from '#renderer/data/useAsync.ts';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { Disclosure } from '#renderer/ui/form/Disclosure.tsx';
import { LoadFailure } from '#renderer/ui/status/LoadFailure.tsx';
import { SkeletonRows } from '#renderer/ui/status/SkeletonRows.tsx';
import type { LicenseNotice } from '#shared/licenseNotice.ts';

/**
 * A dynamic import keeps the texts out of the modules that load with the settings, so they are
 * fetched only when somebody asks for them.
 */
async function loadLicenses(): Promise<readonly LicenseNotice[]> {
  return (await import('virtual:license-notices')).notices;
}

export function LicensesDialog({ onClose }: { onClose: () => void }) {
  // There are no notices until the import succeeds, so the header leaves out the count until then.
  // Rows are keyed by name and version together, because one package can be present in two
  // versions. A notice without a text gets a sentence naming its licence instead.
  const { data: notices, isLoading, error, refetch } = useAsync(loadLicenses);
  return (
    <Modal open size="lg" onClose={onClose}>
      <DialogHeader
        eyebrow="Velantra"
        title="Open-source notices"
        description={notices && `${notices.length} packages, each under its own licence.`}
      />
      <DialogBody className="gap-0 py-2 short:gap-0 short:py-2">
        {isLoading && <SkeletonRows label="Loading the notices" rows={8} />}
        {error && <LoadFailure title="The notices could not be loaded" error={error} onRetry={refetch} />}
        {notices?.map(({ name, version, license, text }) => (
          <Disclosure
            key={`${name}@${version}`}
            label={name}
            summary={`${version} · ${license}`}
            className="first:border-t-0"
          >
            <pre className="rounded-xl bg-raised/60 p-4 font-mono text-mini wrap-anywhere whitespace-pre-wrap text-muted">
              {text ?? `Published under the ${license} licence. The package carries no licence file.`}
            </pre>
          </Disclosure>
        ))}
      </DialogBody>
    </Modal>
  );
}
