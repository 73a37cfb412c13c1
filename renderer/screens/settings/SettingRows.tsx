/*
 * Supplies the rows from which the settings panels are built. The switch, choice and text setting
 * rows take a setting key and get value, writer and error from useSetting, so a panel only names
 * the key and the wording. TextRow is the exception: its caller passes the value and handles the
 * commit, which also suits text that is not a setting, such as the pilot's name.
 */
import { type ComponentProps, type ReactNode, useState } from 'react';
import { Field } from '#renderer/ui/form/Field.tsx';
import { Segmented } from '#renderer/ui/form/Segmented.tsx';
import { TextInput } from '#renderer/ui/form/TextInput.tsx';
import { Toggle } from '#renderer/ui/form/Toggle.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import type { SettingKey } from '#shared/settings/settings.ts';
import { isSwitchedOn, useSetting } from './useSetting.ts';

interface RowProps {
  label: string;
  hint?: ReactNode;
  className?: string;
}

type SettingRowProps = RowProps & { setting: SettingKey };

/** A titled card of rows, ruled off from each other. */
export function SettingGroup({ children, ...card }: ComponentProps<typeof Card>) {
  return (
    <Card className="pb-1.5" headerClassName="mb-1" {...card}>
      <div className="divide-y">{children}</div>
    </Card>
  );
}

/**
 * The switch stores the texts 'on' and 'off', not a boolean. Reading goes through isSwitchedOn
 * with the key, so callers never compare the stored text themselves.
 */
export function SwitchRow({ setting, disabled, ...row }: SettingRowProps & { disabled?: boolean }) {
  const { value, write, error } = useSetting(setting);
  return (
    <Field row error={error} {...row}>
      <Toggle on={isSwitchedOn(setting, value)} disabled={disabled} onChange={(on) => write(on ? 'on' : 'off')} />
    </Field>
  );
}

interface ChoiceRowProps extends SettingRowProps {
  /** The label of each value. */
  choices: Record<string, string>;
  disabled?: boolean;
}

export function ChoiceRow({ setting, choices, disabled, ...row }: ChoiceRowProps) {
  const { value, write, error } = useSetting(setting);
  // Object.entries turns the keys into strings, which is the form write stores. Keys that are
  // whole numbers come out in ascending order however they were written: { 10: '10s', 3: '3s' }
  // still shows 3s first. Other keys keep their written order.
  const options = Object.entries(choices).map(([value, label]) => ({ value, label }));
  return (
    <Field row error={error} {...row}>
      <Segmented value={value} options={options} disabled={disabled} onChange={write} className="min-w-36" />
    </Field>
  );
}

interface TextRowProps extends RowProps {
  value: string;
  placeholder: string;
  maxLength?: number;
  mono?: boolean;
  /**
   * An error from the caller, shown only while the row has no objection of its own.
   */
  error: string | null;
  /** Why a text cannot be stored, or null when it can. */
  objectionTo?: (text: string) => string | null;
  onCommit: (text: string) => void;
}

/** Commits its trimmed text on leaving the field, unless there is an objection to it. */
export function TextRow({ label, hint, className, error, objectionTo, onCommit, ...input }: TextRowProps) {
  const [objection, setObjection] = useState<string | null>(null);
  function commit(typed: string) {
    const text = typed.trim();
    const refusal = objectionTo?.(text) ?? null;
    // Set on each commit, with null as well, so an earlier objection disappears once a text
    // passes. A refused text stops here and never reaches onCommit.
    setObjection(refusal);
    if (!refusal) onCommit(text);
  }
  // Typing clears the objection at once, and the text is judged again only on the next commit.
  // Until then the caller's error, if there is one, shows in its place.
  return (
    <Field row label={label} hint={hint} error={objection ?? error} className={className}>
      <TextInput {...input} onChange={commit} onInput={() => setObjection(null)} />
    </Field>
  );
}

/**
 * Ties a TextRow to a stored setting. The type leaves out value, error and onCommit because the
 * row props are spread last and would otherwise replace what useSetting supplies.
 */
export function TextSettingRow({
  setting,
  ...row
}: SettingRowProps & Omit<TextRowProps, 'value' | 'error' | 'onCommit'>) {
  const { value, write, error } = useSetting(setting);
  return <TextRow value={value} error={error} onCommit={write} {...row} />;
}

/** A row whose control is a button or a link, which keeps its own name. */
export function ActionRow({ label, hint, children }: Omit<RowProps, 'className'> & { children?: ReactNode }) {
  return (
    <div className="flex items-center justify-between gap-6 py-3.5">
      <div className="min-w-0">
        <div className="font-semibold text-strong">{label}</div>
        <div className="mt-0.5 text-xs text-subtle">{hint}</div>
      </div>
      <div className="shrink-0 text-note">{children}</div>
    </div>
  );
}
