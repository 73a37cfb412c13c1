import { useFormat } from '#renderer/format/useFormat.ts';
import { ChoiceRow, SettingGroup, SwitchRow } from './SettingRows.tsx';

function Sample({ of, children }: { of: string; children: string }) {
  return (
    <>
      <b className="figure font-semibold text-body">{of}</b> · {children}
    </>
  );
}

export function DisplayPanel() {
  const format = useFormat();
  const teatimeToday = new Date().setHours(16, 30);
  return (
    <>
      <SettingGroup title="Units">
        <ChoiceRow
          setting="display.distance"
          label="Distance"
          choices={{ nm: 'NM', km: 'km' }}
          hint={<Sample of={format.distance(250)}>Routes and ranges. A few figures stay in NM.</Sample>}
        />
        <ChoiceRow
          setting="display.altitude"
          label="Altitude"
          choices={{ ft: 'ft', m: 'm' }}
          hint={<Sample of={format.altitudeFt(3000)}>Flight levels stay flight levels.</Sample>}
        />
        <ChoiceRow
          setting="display.temperature"
          label="Temperature"
          choices={{ c: '°C', f: '°F' }}
          hint={<Sample of={format.temperature(15)}>Decoded weather; raw reports stay as issued.</Sample>}
        />
        <ChoiceRow
          setting="display.weight"
          label="Weight"
          choices={{ kg: 'kg', lb: 'lb' }}
          hint={<Sample of={format.weight(1200)}>Fuel and payload.</Sample>}
        />
      </SettingGroup>
      <SettingGroup title="Time and money">
        <ChoiceRow
          setting="display.time_format"
          label="Time"
          choices={{ '24h': '24h', '12h': '12h' }}
          hint={<Sample of={format.time(teatimeToday)}>Zulu times stay on 24 hours.</Sample>}
        />
        <ChoiceRow
          setting="display.date_format"
          label="Date"
          choices={{ iso: 'ISO', eu: 'EU', us: 'US' }}
          hint={<Sample of={format.date(teatimeToday)}>Logbook and ledger.</Sample>}
        />
        <ChoiceRow
          setting="display.currency"
          label="Currency"
          choices={{ USD: 'USD', EUR: 'EUR' }}
          hint={<Sample of={format.currency(12_500)}>Amounts are never converted.</Sample>}
        />
      </SettingGroup>
      <SettingGroup title="Screen">
        <ChoiceRow
          setting="display.theme"
          label="Theme"
          choices={{ light: 'Light', dark: 'Dark' }}
          hint="Paper by day, or navy for a dark cockpit."
        />
        <SwitchRow
          setting="power.prevent_sleep"
          label="Keep display awake during flight"
          hint="Only while a leg is in the air. Otherwise your usual power settings apply."
        />
      </SettingGroup>
    </>
  );
}
