import { useState } from 'react';
import { inboxApi } from '#renderer/data/clients.ts';
import { useAction } from '#renderer/data/useAction.ts';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { needsDecision } from '../mailStanding.ts';
import { DeleteMailModal } from './DeleteMailModal.tsx';
import { MailRow } from './MailRow.tsx';

interface MailListProps {
  items: readonly InboxItem[];
  openId: string | null;
  now: number;
  onOpen: (id: string) => void;
}

export function MailList({ items, openId, now, onOpen }: MailListProps) {
  const change = useAction((request: () => Promise<void>) => request());
  const [doomed, setDoomed] = useState<InboxItem | null>(null);

  function remove({ id }: InboxItem): Promise<void> {
    setDoomed(null);
    return change.run(() => inboxApi.remove(id));
  }

  return (
    <>
      {change.error && <ActionErrorBanner message={change.error} onDismiss={change.clearError} className="m-2" />}
      <ul className="min-h-0 flex-1 divide-y overflow-y-auto">
        {items.map((item) => (
          <MailRow
            key={item.id}
            item={item}
            selected={item.id === openId}
            now={now}
            onOpen={() => onOpen(item.id)}
            onPin={(pinned) => change.run(() => inboxApi.setPinned(item.id, pinned))}
            onFile={() => change.run(() => inboxApi.archive(item.id))}
            onRestore={() => change.run(() => inboxApi.unarchive(item.id))}
            onDelete={() => (needsDecision(item, now) ? setDoomed(item) : remove(item))}
          />
        ))}
      </ul>
      {doomed && <DeleteMailModal item={doomed} onCancel={() => setDoomed(null)} onConfirm={() => remove(doomed)} />}
    </>
  );
}
