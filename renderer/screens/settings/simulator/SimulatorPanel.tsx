/*
 * Puts together the simulator settings: connection status, the link controls, flight automation
 * and the scoring checks. The live state comes from the sim connection, while the stored choice
 * comes from useLinkSettings, and errors from both kinds of action end up in one banner. The
 * switches are tied to their settings by key alone and take no part in the link.
 */
import { useSimConnection } from '#renderer/data/sim/SimProvider.tsx';
import { useSimReconnect } from '#renderer/data/sim/useSimReconnect.ts';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { SimStatusCard } from '#renderer/ui/status/SimStatusCard.tsx';
import { SettingGroup, SwitchRow } from '../SettingRows.tsx';
import { ConnectionGroup } from './ConnectionGroup.tsx';
import { useLinkSettings } from './useLinkSettings.ts';

/**
 * The "foqa." prefix matters: isSwitchedOn counts such a key as on unless its value is "off", so a
 * check that was never stored is on. The two automation keys have no such prefix and need an
 * explicit "on". The setting also serves as the React key, so no two entries may share one.
 */
const SCORING_CHECKS = [
  { setting: 'foqa.check_seatbelt', label: 'Seatbelt sign', hint: 'Whether the sign is on when it should be.' },
  { setting: 'foqa.check_beacon', label: 'Beacon light', hint: 'Whether the beacon is lit while the engines run.' },
  { setting: 'foqa.check_taxi', label: 'Taxi speed', hint: 'Whether you keep to the limit on the ground.' },
  { setting: 'foqa.check_warnings', label: 'Overspeed & stall warnings', hint: 'The time spent under either warning.' },
  {
    setting: 'foqa.check_restrictions',
    label: 'APU & flap restrictions',
    hint: 'The limits that a briefing sets for its flight.',
  },
] as const;

export function SimulatorPanel() {
  const { state } = useSimConnection();
  const { reconnect, busy, error: reconnectError } = useSimReconnect();
  // Called once here and passed down, so that the banner sees the error of a write made in any of
  // the connection controls. A second call further down would keep an error state of its own.
  const link = useLinkSettings();
  // A failed settings write takes precedence; a reconnect error shows once link.error is null.
  const error = link.error ?? reconnectError;
  return (
    <>
      <SimStatusCard state={state} busy={busy} onReconnect={reconnect} />
      {error && <ActionErrorBanner message={error} />}
      <ConnectionGroup link={link} />
      <SettingGroup title="Automation">
        <SwitchRow
          setting="flight.auto_start"
          label="Auto-start flight"
          hint="Starts a briefed leg once you roll with the engines running."
        />
        <SwitchRow
          setting="flight.auto_complete"
          label="Auto-complete on parking"
          hint="Completes the leg once you have parked at the arrival airport."
        />
      </SettingGroup>
      <SettingGroup title="Flight scoring (FOQA)">
        {SCORING_CHECKS.map((check) => (
          <SwitchRow key={check.setting} {...check} />
        ))}
        <p className="py-3.5 text-xs text-subtle">
          A check that is off counts neither in your score nor with your employer. Landing and on-time arrival always
          count.
        </p>
      </SettingGroup>
    </>
  );
}
