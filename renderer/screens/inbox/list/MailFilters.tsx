/*
 * Draws the controls that narrow the mail list, and holds no filter of its own. Each control
 * builds a complete new MailFilter from the current one and hands it to onChange, and the result
 * comes back as a prop. The sender choices are drawn from the unfiltered items, because a narrowed
 * list would offer hardly any sender but the chosen one.
 */
import { AtSign, Mail, Signpost } from 'lucide-react';
import { ChoiceCard } from '#renderer/ui/form/ChoiceCard.tsx';
import { FilterDropdown } from '#renderer/ui/form/FilterDropdown.tsx';
import { Segmented } from '#renderer/ui/form/Segmented.tsx';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { type Folder, type MailFilter, senderOptions, unfiltered } from '../mailFilter.ts';

const FOLDERS: { value: Folder; label: string }[] = [
  { value: 'inbox', label: 'Inbox' },
  { value: 'archive', label: 'Archive' },
];

interface MailFiltersProps {
  filter: MailFilter;
  /** The whole folder. */
  items: readonly InboxItem[];
  /**
   * Receives the whole next filter, not just the field that changed.
   */
  onChange: (filter: MailFilter) => void;
}

/**
 * Switching folder starts again from unfiltered, so a sender picked in one folder does not hide
 * mail in the other. The two pills and the sender menu spread the current filter and replace one
 * field, which lets them combine.
 */
export function MailFilters({ filter, items, onChange }: MailFiltersProps) {
  const { folder, unread, decision, sender } = filter;
  return (
    <div data-tour="inbox-filters" className="flex shrink-0 items-center gap-2">
      <Segmented
        aria-label="Folder"
        value={folder}
        options={FOLDERS}
        onChange={(next) => onChange(unfiltered(next))}
        className="mr-2"
      />
      <ChoiceCard shape="pill" selected={unread} onClick={() => onChange({ ...filter, unread: !unread })}>
        <Mail />
        Unread
      </ChoiceCard>
      <ChoiceCard shape="pill" selected={decision} onClick={() => onChange({ ...filter, decision: !decision })}>
        <Signpost />
        Needs a decision
      </ChoiceCard>
      <FilterDropdown
        label="Sender"
        icon={<AtSign />}
        align="right"
        size="md"
        value={sender}
        options={senderOptions(items, sender)}
        onChange={(next) => onChange({ ...filter, sender: next })}
        className="ml-auto"
      />
    </div>
  );
}
