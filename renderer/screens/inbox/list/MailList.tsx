/*
 * Lists the mail and carries out what its rows ask for, one shared action sending the requests and
 * holding the error for the banner. Pinning and restoring go straight to that action. Filing and
 * deleting first pass through disposalQuestion, and a question puts the modal in between until the
 * player confirms or cancels.
 */
import { useCallback, useState } from 'react';
import { inboxApi } from '#renderer/data/clients.ts';
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { useAction } from '#renderer/data/useAction.ts';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { PickList } from '#renderer/ui/table/PickList.tsx';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { DeleteMailModal } from './DeleteMailModal.tsx';
import { type Disposal, type DisposalQuestion, disposalQuestion } from './disposal.ts';
import { MailRow } from './MailRow.tsx';

/** Pixels. */
const ROW_HEIGHT = 84;

/**
 * The action runs whatever request it is handed, so pin, restore, archive and remove share one
 * error. Being defined outside the component, it is the same function on every render.
 */
const send = (request: () => Promise<void>) => request();

interface MailListProps {
  items: readonly InboxItem[];
  openId: string | null;
  now: number;
  onOpen: (id: string) => void;
}

/**
 * A row starts in view when its estimated top, at 84 pixels a row, lies above the bottom of the
 * window: with a window 840 pixels high, that is rows 0 to 9.
 */
export function MailList({ items, openId, now, onOpen }: MailListProps) {
  const change = useAction(send);
  // Null means no dialog. The question carries its own item and disposal, so confirming needs no
  // other record of what was asked.
  const [question, setQuestion] = useState<DisposalQuestion | null>(null);
  const heldContractId = useActiveFlight().data?.contractId;

  // Taken out by itself so that the callbacks depend on run and not on the whole action, error
  // included.
  const { run } = change;
  const putAway = useCallback(
    ({ id }: InboxItem, disposal: Disposal) => {
      // Closes the dialog before the request is sent, so a failure shows in the banner with
      // nothing over it. Without a dialog this changes nothing.
      setQuestion(null);
      return run(() => (disposal === 'file' ? inboxApi.archive(id) : inboxApi.remove(id)));
    },
    [run],
  );
  const askOrPutAway = useCallback(
    (item: InboxItem, disposal: Disposal) => {
      // Judged at the moment of the click, against the flight now held and the current time.
      const asked = disposalQuestion(item, disposal, heldContractId, now);
      return asked ? setQuestion(asked) : putAway(item, disposal);
    },
    [heldContractId, now, putAway],
  );

  return (
    <>
      {change.error && <ActionErrorBanner message={change.error} onDismiss={change.clearError} className="m-2" />}
      <PickList className="min-h-0 flex-1 divide-y overflow-y-auto">
        {items.map((item, index) => (
          <MailRow
            key={item.id}
            item={item}
            selected={item.id === openId}
            startsInView={index * ROW_HEIGHT < window.innerHeight}
            now={now}
            onOpen={onOpen}
            onChange={change.run}
            onPutAway={askOrPutAway}
          />
        ))}
      </PickList>
      {question && (
        <DeleteMailModal
          question={question}
          onCancel={() => setQuestion(null)}
          onConfirm={() => putAway(question.item, question.disposal)}
        />
      )}
    </>
  );
}
