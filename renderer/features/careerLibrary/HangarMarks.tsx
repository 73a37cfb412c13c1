/*
 * Shows whether the user's hangar has the aircraft a career needs, as a badge for one aircraft or
 * as chips for several. Both get their tone, icon and wording from describe, so the same aircraft
 * reads alike in either form.
 */
import { ArrowLeftRight, Check, CircleAlert } from 'lucide-react';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { TONE_TEXT } from '#renderer/ui/tone.ts';
import { type HangarLookup, hangarMatch } from './hangarMatch.ts';

interface MarkProps {
  code: string;
  hangar: HangarLookup;
}

function describe({ code, hangar }: MarkProps) {
  const match = hangarMatch(code, hangar);
  const name = hangar.aircraftName(code);
  if (match.kind === 'installed') {
    // The literal types keep each tone usable as a key and as a prop of the chip.
    return {
      tone: 'success',
      icon: <Check />,
      status: 'In hangar',
      chip: code,
      tooltip: `${name} is in your hangar`,
    } as const;
  }
  if (match.kind === 'missing') {
    return {
      tone: 'neutral',
      icon: <CircleAlert />,
      status: 'Not installed',
      chip: code,
      tooltip: `${name} is not in your hangar`,
    } as const;
  }
  // What remains is a match through another aircraft. For B738 with A320 standing in, the badge
  // says "Via A320" and the chip "B738 via A320".
  return {
    tone: 'accent',
    icon: <ArrowLeftRight />,
    status: `Via ${match.standIn}`,
    chip: `${code} via ${match.standIn}`,
    tooltip: `Not installed; your ${hangar.aircraftName(match.standIn)} will do`,
  } as const;
}

export function HangarBadge({ code, hangar }: MarkProps) {
  // The neutral tone is drawn fainter here than the shared text colours; the others use those.
  const { tone, icon, status } = describe({ code, hangar });
  return (
    <div title={hangar.aircraftName(code)} className="flex items-center gap-x-2 @4xl:block">
      <div className="figure text-note font-bold text-strong">{code}</div>
      <div
        className={cx(
          'flex items-center gap-1 text-xs [&_svg]:size-3',
          tone === 'neutral' ? 'text-faint' : TONE_TEXT[tone],
        )}
      >
        {icon}
        {status}
      </div>
    </div>
  );
}

/**
 * The code is the React key, so the list must not name an aircraft twice.
 */
export function HangarChips({ codes, hangar }: { codes: readonly string[]; hangar: HangarLookup }) {
  return (
    <div className="flex flex-wrap gap-1.5">
      {codes.map((code) => {
        const { tone, icon, chip, tooltip } = describe({ code, hangar });
        return (
          <Chip key={code} plain tone={tone} icon={icon} title={tooltip} className="font-mono">
            {chip}
          </Chip>
        );
      })}
    </div>
  );
}
