/*
 * Draws two groups of rows, one for desktop banners and one for pop-ups inside the app. Each row
 * reads and writes its own setting. The panel holds no state and reads settings only to decide
 * which rows are disabled.
 */
import { useSettings } from '#renderer/data/settings/SettingsProvider.tsx';
import type { SettingKey } from '#shared/settings/settings.ts';
import { ChoiceRow, SettingGroup, SwitchRow } from './SettingRows.tsx';
import { isSwitchedOn } from './useSetting.ts';

export function NotificationsPanel() {
  const { get } = useSettings();
  // Answers for any setting key, with the same test that SwitchRow uses, so a disabled state here
  // agrees with the switch it depends on.
  const isOn = (key: SettingKey) => isSwitchedOn(key, get(key));
  // Spread onto the two rows that depend on desktop notifications. It indents them and disables
  // them while notifications.native is off, but writes nothing, so what the player chose there is
  // not altered.
  const underDesktop = { disabled: !isOn('notifications.native'), className: 'ml-6' };
  return (
    <>
      <SettingGroup title="On the desktop">
        <SwitchRow
          setting="notifications.native"
          label="Desktop notifications"
          hint="System banners while Velantra is in the background. Several at once are merged into one."
        />
        <SwitchRow
          setting="notifications.native_occ"
          label="Operations Center messages"
          hint="What dispatch has to say about the flight you are on."
          {...underDesktop}
        />
        <SwitchRow
          setting="notifications.native_mail"
          label="New mail"
          hint="Offers, letters and notices as they reach your inbox."
          {...underDesktop}
        />
      </SettingGroup>
      <SettingGroup title="In the app">
        <ChoiceRow
          setting="notifications.toast_duration"
          label="Notification duration"
          hint="How long a pop-up stays in the corner."
          choices={{ 3: '3s', 5: '5s', 8: '8s', 10: '10s' }}
          disabled={isOn('notifications.persist_until_clicked')}
        />
        <SwitchRow
          setting="notifications.persist_until_clicked"
          label="Keep notifications until dismissed"
          hint="Pop-ups wait for you instead of closing by themselves."
        />
      </SettingGroup>
    </>
  );
}
