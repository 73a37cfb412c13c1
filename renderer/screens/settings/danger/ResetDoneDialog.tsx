/*
 * Reports a finished reset and sends the player on to a new pilot. What it says depends on the
 * safety copy: a career file that can be imported again, a bare database that cannot, or no copy
 * at all. Closing the dialog and pressing its button call the same reload.
 */
import { reloadIntoCareer } from '#renderer/data/careers/reloadIntoCareer.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { isCareerArchive } from '#shared/careers/careerArchive.ts';
import { FilePath } from './FilePath.tsx';

/** Every way out of it reloads: the page behind still shows a pilot who is gone. */
export function ResetDoneDialog({ safetyCopy }: { safetyCopy: string | null }) {
  // A null path takes the warning branch. For any other path isCareerArchive picks the advice, so
  // the offer to import appears only for a file it recognises. The dialog has no closed state: it
  // is open for as long as it is mounted, and the reload is what ends it.
  return (
    <Modal open onClose={reloadIntoCareer}>
      <DialogHeader band eyebrow="A clean logbook" title="Career reset" />
      <DialogBody>
        {safetyCopy ? (
          <>
            <Notice tone="success" title="A safety copy was saved first">
              <FilePath path={safetyCopy} />
            </Notice>
            <p className="text-note text-muted">
              {isCareerArchive(safetyCopy)
                ? 'Changed your mind? Import career on the Careers page reads this file.'
                : 'The career could not be saved as a career file, so this is its bare database, which Import does not read. Keep it in case support needs it.'}{' '}
              The three newest are kept.
            </p>
          </>
        ) : (
          <Notice tone="warning" title="No safety copy was written">
            The career was reset without one. Your automatic backups and any career files you saved are untouched.
          </Notice>
        )}
      </DialogBody>
      <DialogFooter>
        <Button variant="primary" onClick={reloadIntoCareer}>
          Set up a new pilot
        </Button>
      </DialogFooter>
    </Modal>
  );
}
