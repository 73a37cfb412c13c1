import { KeyValueList, KeyValueRow } from '#renderer/ui/figures/KeyValueList.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import type { Tone } from '#renderer/ui/tone.ts';

export type FigureRow = [label: string, value: string | null, tone?: Tone];

/** A titled list of plan figures. One that the plan lacks reads as a quiet dash. */
export function FigureCard({ title, rows, padding }: { title: string; rows: FigureRow[]; padding?: 'lg' }) {
  return (
    <Card title={title} padding={padding} headerClassName="mb-2">
      <KeyValueList className="-mb-2">
        {rows.map(([label, value, tone]) => (
          <KeyValueRow key={label} label={label} tone={tone}>
            {value && value !== '-' ? value : <span className="text-faint">-</span>}
          </KeyValueRow>
        ))}
      </KeyValueList>
    </Card>
  );
}
