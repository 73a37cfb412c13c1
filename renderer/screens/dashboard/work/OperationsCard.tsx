/*
 * Shows the state of the operations center as a headline beside a row of system chips. One
 * snapshot from useOcc feeds both halves: Overview turns its state into wording and colour and
 * counts the unread messages, and SystemChip draws one tile each. Until the snapshot arrives the
 * card has a header and no body.
 */
import { CircleDot } from 'lucide-react';
import { useOcc } from '#renderer/data/inbox/useOcc.ts';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { TILE_LOOK } from '#renderer/ui/status/consoleLook.ts';
import { StatusDot } from '#renderer/ui/status/StatusDot.tsx';
import { TONE_TEXT, TONE_TINT, type Tone } from '#renderer/ui/tone.ts';
import type { OccSnapshot, OccState, OccSystemTile } from '#shared/occ/occSnapshot.ts';
import { plural } from '#shared/text/plural.ts';
import { DashCard } from '../frame/DashCard.tsx';

/**
 * Wording and colour for each state. The Record type makes the compiler demand an entry here when
 * OccState gains a member, so the lookup in Overview needs no fallback.
 */
const STATES: Record<OccState, { label: string; note: string; tone: Tone }> = {
  normal: { label: 'All systems normal', note: 'Nothing needs you', tone: 'success' },
  advisory: { label: 'Advisory active', note: 'Worth a look before you go', tone: 'accent' },
  actionRequired: { label: 'Action required', note: 'Something is waiting on a decision', tone: 'warning' },
  critical: { label: 'Critical', note: 'Deal with this before departure', tone: 'danger' },
  noFlight: { label: 'Standing by', note: 'No flight accepted', tone: 'neutral' },
};

export function OperationsCard({ onOpenConsole }: { onOpenConsole: () => void }) {
  const snapshot = useOcc().data;
  return (
    <DashCard
      marker={<CircleDot />}
      label="Operations center"
      action={{ label: 'Console', onClick: onOpenConsole }}
      bodyClassName="flex-row items-center gap-6"
    >
      {snapshot && <Overview {...snapshot} />}
    </DashCard>
  );
}

function Overview({ state, systems, messages }: OccSnapshot) {
  const { label, note, tone } = STATES[state];
  // Unread messages push the note aside: in the normal state with 2 unread, the second line counts
  // the 2 messages instead of saying that nothing needs you. Headline and colour still follow the
  // state alone.
  const open = messages.filter(({ status }) => status === 'unread').length;
  return (
    <>
      <div className="flex shrink-0 items-center gap-3 @6xl:min-w-64">
        <span className={cx('grid size-9 place-items-center rounded-full', TONE_TINT[tone])}>
          <StatusDot tone={tone} className="size-3" />
        </span>
        <div>
          <p className="text-lg leading-tight font-bold tracking-tight text-strong">{label}</p>
          <p className="mt-0.5 text-xs text-subtle">{open > 0 ? plural(open, 'open message') : note}</p>
        </div>
      </div>
      <dl className="grid min-w-0 flex-1 grid-cols-3 gap-1.5 xl:grid-cols-6 xl:gap-2">
        {systems.map((tile) => (
          <SystemChip key={tile.id} tile={tile} />
        ))}
      </dl>
    </>
  );
}

/**
 * A term and its value inside the dl of Overview, which is why it renders dt and dd. The detail is
 * repeated as the title because the visible text is cut off when the chip is narrow.
 */
function SystemChip({ tile }: { tile: OccSystemTile }) {
  // The tone comes from the shared look of the tile's status and colours both the dot and the
  // text. Neutral is the exception: its text takes the faint colour instead of the TONE_TEXT
  // entry.
  const tone = TILE_LOOK[tile.status].tone;
  return (
    <div
      title={tile.detail}
      className="min-w-0 rounded-lg border bg-raised/45 px-2.5 py-1 xl:rounded-xl xl:py-3.5 @6xl:px-4"
    >
      <Eyebrow as="dt" icon={<StatusDot tone={tone} className="size-1.5" />} className="text-3xs whitespace-nowrap">
        {tile.label}
      </Eyebrow>
      <dd
        className={cx(
          'truncate text-xs font-semibold xl:mt-1.5 @6xl:text-note',
          tone === 'neutral' ? 'text-faint' : TONE_TEXT[tone],
        )}
      >
        {tile.detail}
      </dd>
    </div>
  );
}
