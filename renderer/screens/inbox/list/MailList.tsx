import { useState } from 'react';
import { inboxApi } from '#renderer/data/clients.ts';
import { useAction } from '#renderer/data/useAction.ts';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { DeleteMailModal } from './DeleteMailModal.tsx';
import { MailRow } from './MailRow.tsx';

/** Pixels. */
const ROW_HEIGHT = 84;

const send = (request: () => Promise<void>) => request();

interface MailListProps {
  items: readonly InboxItem[];
  openId: string | null;
  now: number;
  onOpen: (id: string) => void;
}

export function MailList({ items, openId, now, onOpen }: MailListProps) {
  const change = useAction(send);
  const [doomed, setDoomed] = useState<InboxItem | null>(null);

  function remove({ id }: InboxItem): Promise<void> {
    setDoomed(null);
    return change.run(() => inboxApi.remove(id));
  }

  return (
    <>
      {change.error && <ActionErrorBanner message={change.error} onDismiss={change.clearError} className="m-2" />}
      <ul className="min-h-0 flex-1 divide-y overflow-y-auto">
        {items.map((item, index) => (
          <MailRow
            key={item.id}
            item={item}
            selected={item.id === openId}
            startsInView={index * ROW_HEIGHT < window.innerHeight}
            now={now}
            onOpen={onOpen}
            onChange={change.run}
            onAskToDelete={setDoomed}
          />
        ))}
      </ul>
      {doomed && <DeleteMailModal item={doomed} onCancel={() => setDoomed(null)} onConfirm={() => remove(doomed)} />}
    </>
  );
}
