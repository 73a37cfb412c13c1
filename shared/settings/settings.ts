/** Installation settings are shared by every career; career settings travel with the career file. */
type SettingScope = 'installation' | 'career';

/** Values are text: "on" or "off" for switches, decimals for numbers, JSON for records, empty for nothing set. */
const SETTINGS = {
  'simbrief.pilot_id': ['installation', ''],
  'sim.simulator': ['installation', 'msfs'],
  'sim.provider': ['installation', 'simconnect'],
  'sim.simconnect_host': ['installation', ''],
  'sim.simconnect_port': ['installation', '500'],
  'sim.bridge_host': ['installation', ''],
  'sim.bridge_port': ['installation', '7891'],
  'sim.xplane_port': ['installation', '8086'],
  'display.distance': ['installation', 'nm'],
  'display.altitude': ['installation', 'ft'],
  'display.temperature': ['installation', 'c'],
  'display.weight': ['installation', 'kg'],
  'display.time_format': ['installation', '24h'],
  'display.currency': ['installation', 'USD'],
  'display.date_format': ['installation', 'iso'],
  'display.theme': ['installation', 'light'],
  'licenses.sponsored_ratio': ['career', '0.10'],
  'flight.auto_complete': ['installation', 'on'],
  'flight.auto_start': ['installation', 'on'],
  'power.prevent_sleep': ['installation', 'off'],
  'debug.eta_compare': ['installation', 'off'],
  'debug.travel_pace': ['installation', '1'],
  'charter.refreshes': ['career', ''],
  'charter.byo_refreshes': ['career', ''],
  'schedule.preferred_aircraft': ['career', ''],
  'inbox.onboarded': ['career', 'off'],
  'inbox.progression': ['career', ''],
  'inbox.low_balance_warned': ['career', 'off'],
  'inbox.foqa_strikes': ['career', ''],
  'inbox.ambient_pace': ['career', ''],
  'tutorial.seen_steps': ['career', ''],
  'tutorial.voice': ['installation', 'on'],
  'tutorial.objectives_done': ['career', ''],
  'tutorial.objectives_reward': ['career', ''],
  'tutorial.goals_held': ['career', ''],
  'tutorial.goals_met': ['career', ''],
  'hints.careers_switch': ['installation', ''],
  'foqa.check_seatbelt': ['installation', 'on'],
  'foqa.check_beacon': ['installation', 'on'],
  'foqa.check_taxi': ['installation', 'on'],
  'foqa.check_warnings': ['installation', 'on'],
  'foqa.check_restrictions': ['installation', 'on'],
  'notifications.toast_duration': ['installation', '5'],
  'notifications.persist_until_clicked': ['installation', 'off'],
  'notifications.native': ['installation', 'on'],
  'notifications.native_occ': ['installation', 'on'],
  'notifications.native_mail': ['installation', 'on'],
  'analytics.enabled': ['installation', 'on'],
  'analytics.install_id': ['installation', ''],
  'analytics.session_open': ['installation', ''],
  'market.used_demand': ['career', ''],
  'sound.enabled': ['installation', 'on'],
  'sound.flight': ['installation', 'on'],
  'sound.inbox': ['installation', 'on'],
  'sound.rewards': ['installation', 'on'],
  'sound.ui': ['installation', 'on'],
  'sound.sim': ['installation', 'on'],
} as const satisfies Record<string, readonly [scope: SettingScope, fallback: string]>;

/**
 * Derived from the table, so a new entry there extends this type, the scopes and the defaults
 * together.
 */
export type SettingKey = keyof typeof SETTINGS;
/**
 * Holds a value for every key; a setting with nothing set is an empty string, not a missing
 * property.
 */
export type Settings = Record<SettingKey, string>;

/**
 * `Object.keys` is typed as plain strings. The cast holds because the table is a literal whose own
 * keys are exactly this union.
 */
const SETTING_KEYS = Object.keys(SETTINGS) as SettingKey[];

/**
 * Builds a record by calling `read` once for each key. The cast restores the key type that
 * `Object.fromEntries` loses, and is sound because `SETTING_KEYS` lists the whole table. The
 * tables below are built as the module loads, so `SETTING_KEYS` must be initialised before them.
 */
function tableOf<Value>(read: (key: SettingKey) => Value): Readonly<Record<SettingKey, Value>> {
  return Object.fromEntries(SETTING_KEYS.map((key) => [key, read(key)])) as Record<SettingKey, Value>;
}

/**
 * Position 0 of an entry is its scope and position 1 its fallback: 'sim.provider' gives
 * 'installation' here and 'simconnect' in the defaults.
 */
export const SETTING_SCOPE = tableOf<SettingScope>((key) => SETTINGS[key][0]);
/**
 * The explicit `string` widens the literal types of the table, so the defaults can be used
 * wherever ordinary setting values are.
 */
export const SETTINGS_DEFAULTS = tableOf<string>((key) => SETTINGS[key][1]);
/**
 * Reads `SETTING_SCOPE`, so it has to follow it; the keys keep the order of the table.
 */
export const INSTALLATION_SETTING_KEYS = SETTING_KEYS.filter((key) => SETTING_SCOPE[key] === 'installation');

/** The other career settings hold allowances and rewards, which only the career's own rules may move. */
const RENDERER_CAREER_KEYS: readonly SettingKey[] = ['tutorial.seen_steps'];

/**
 * Accepts any value, so that a key from outside can be tested before its type is known.
 */
export function isSettingKey(key: unknown): key is SettingKey {
  // `Object.hasOwn` ignores inherited names. With `in`, 'constructor' would count as a setting.
  return typeof key === 'string' && Object.hasOwn(SETTINGS, key);
}

/**
 * False does not mean that the key is unknown: it is also the answer for a career setting that the
 * page may not write.
 */
export function rendererMayWriteSetting(key: unknown, debugTools: boolean): key is SettingKey {
  // Comes before the debug check, so that debug tools widen access only to settings in the table;
  // 'world_data_version' is refused in both modes.
  if (!isSettingKey(key)) return false;
  // Any one ground is enough: 'display.theme' passes by its scope, 'tutorial.seen_steps' by the
  // list, and 'charter.refreshes' only with debug tools.
  return debugTools || SETTING_SCOPE[key] === 'installation' || RENDERER_CAREER_KEYS.includes(key);
}
