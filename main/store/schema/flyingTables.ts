/** Jobs on offer and in hand, the logbook, and the crews. */
export const FLYING_TABLES = `
CREATE TABLE active_flight (
  id INTEGER PRIMARY KEY CHECK (id = 1),
  contract_id TEXT NOT NULL,
  airline_id INTEGER REFERENCES airline(id),
  airline_icao TEXT,
  airline_name TEXT,
  departure_icao TEXT NOT NULL REFERENCES airport(icao),
  arrival_icao TEXT NOT NULL REFERENCES airport(icao),
  aircraft_code TEXT NOT NULL REFERENCES aircraft_type(code),
  distance_nm INTEGER NOT NULL,
  payout INTEGER NOT NULL,
  xp_reward INTEGER NOT NULL,
  deadline_at INTEGER NOT NULL,
  callsign TEXT NOT NULL,
  flight_number TEXT NOT NULL,
  registration TEXT NOT NULL,
  min_landing_rate_fpm INTEGER NOT NULL,
  max_landing_rate_fpm INTEGER NOT NULL,
  early_window_min INTEGER NOT NULL,
  late_window_min INTEGER NOT NULL,
  status TEXT NOT NULL DEFAULT 'briefing',
  accepted_at INTEGER NOT NULL,
  scheduled_departure_at INTEGER,
  scheduled_arrival_at INTEGER,
  cruise_altitude_fl INTEGER,
  fuel_block_kg INTEGER,
  fuel_alternate_kg INTEGER,
  fuel_taxi_kg INTEGER,
  fuel_trip_kg INTEGER,
  alternate_icao TEXT,
  pdf_url TEXT,
  route_text TEXT,
  route_waypoints TEXT NOT NULL DEFAULT '[]',
  simbrief_fetched_at INTEGER,
  track_blob TEXT NOT NULL DEFAULT '[]',
  landing_rate_fpm REAL,
  landing_g_force REAL,
  cost_index INTEGER,
  simbrief_weights_blob TEXT,
  start_fuel_kg INTEGER,
  sid_ident TEXT,
  star_ident TEXT,
  departure_rwy TEXT,
  arrival_rwy TEXT,
  airac TEXT,
  avg_wind_dir INTEGER,
  avg_wind_spd INTEGER,
  avg_wind_comp INTEGER,
  avg_temp_dev INTEGER,
  avg_tropopause_ft INTEGER,
  is_etops INTEGER,
  overspeed_sec REAL NOT NULL DEFAULT 0,
  stall_sec REAL NOT NULL DEFAULT 0,
  seatbelt_violation_sec REAL NOT NULL DEFAULT 0,
  beacon_violation_sec REAL NOT NULL DEFAULT 0,
  taxi_overspeed_sec REAL NOT NULL DEFAULT 0,
  apu_violation_sec REAL NOT NULL DEFAULT 0,
  flaps_violation_sec REAL NOT NULL DEFAULT 0,
  apu_restricted INTEGER NOT NULL DEFAULT 0,
  flaps_restricted INTEGER NOT NULL DEFAULT 0,
  flaps_max_index INTEGER NOT NULL DEFAULT 0,
  owned_aircraft_id INTEGER,
  checkride_group_key TEXT
) STRICT;

CREATE TABLE charter_contract (
  id TEXT PRIMARY KEY,
  departure_icao TEXT NOT NULL REFERENCES airport(icao),
  arrival_icao TEXT NOT NULL REFERENCES airport(icao),
  aircraft_code TEXT NOT NULL REFERENCES aircraft_type(code),
  distance_nm INTEGER NOT NULL,
  payout INTEGER NOT NULL,
  xp_reward INTEGER NOT NULL,
  deadline_at INTEGER NOT NULL,
  min_landing_rate_fpm INTEGER NOT NULL,
  max_landing_rate_fpm INTEGER NOT NULL,
  early_window_min INTEGER NOT NULL,
  late_window_min INTEGER NOT NULL,
  generated_at INTEGER NOT NULL
) STRICT;
CREATE INDEX idx_charter_contract_deadline ON charter_contract (deadline_at);

CREATE TABLE byo_charter_contract (
  id TEXT PRIMARY KEY,
  departure_icao TEXT NOT NULL REFERENCES airport(icao),
  arrival_icao TEXT NOT NULL REFERENCES airport(icao),
  pax INTEGER NOT NULL,
  distance_nm INTEGER NOT NULL,
  payout INTEGER NOT NULL,
  xp_reward INTEGER NOT NULL,
  deadline_at INTEGER NOT NULL,
  min_landing_rate_fpm INTEGER NOT NULL,
  max_landing_rate_fpm INTEGER NOT NULL,
  early_window_min INTEGER NOT NULL,
  late_window_min INTEGER NOT NULL,
  generated_at INTEGER NOT NULL
) STRICT;
CREATE INDEX idx_byo_charter_contract_deadline ON byo_charter_contract (deadline_at);

CREATE TABLE airline_schedule (
  pilot_id INTEGER PRIMARY KEY CHECK (pilot_id = 1) REFERENCES pilot(id) ON DELETE CASCADE,
  airline_id INTEGER NOT NULL REFERENCES airline(id) ON DELETE CASCADE,
  aircraft_code TEXT NOT NULL REFERENCES aircraft_type(code),
  registration TEXT NOT NULL,
  generated_at INTEGER NOT NULL,
  legs_json TEXT NOT NULL DEFAULT '[]'
) STRICT;

CREATE TABLE custom_route (
  id INTEGER PRIMARY KEY AUTOINCREMENT,
  airline_icao TEXT NOT NULL,
  flight_number TEXT NOT NULL,
  departure_icao TEXT NOT NULL,
  arrival_icao TEXT NOT NULL,
  departure_time TEXT,
  arrival_time TEXT,
  created_at INTEGER NOT NULL
) STRICT;
CREATE INDEX idx_custom_route_airline ON custom_route (airline_icao);

CREATE TABLE flight_log (
  id INTEGER PRIMARY KEY AUTOINCREMENT,
  pilot_id INTEGER NOT NULL REFERENCES pilot(id) ON DELETE CASCADE,
  contract_id TEXT,
  airline_id INTEGER REFERENCES airline(id) ON DELETE SET NULL,
  departure_icao TEXT NOT NULL REFERENCES airport(icao),
  arrival_icao TEXT NOT NULL REFERENCES airport(icao),
  alternate_icao TEXT REFERENCES airport(icao),
  aircraft_code TEXT NOT NULL REFERENCES aircraft_type(code),
  registration TEXT,
  callsign TEXT,
  scheduled_departure_at INTEGER,
  scheduled_arrival_at INTEGER,
  actual_departure_at INTEGER NOT NULL,
  actual_arrival_at INTEGER NOT NULL,
  block_minutes INTEGER NOT NULL,
  score_total INTEGER NOT NULL,
  landing_rate_fpm INTEGER,
  landing_g_force REAL,
  payout INTEGER NOT NULL,
  fuel_burned_kg INTEGER,
  pilot_level_at_completion INTEGER NOT NULL,
  notes TEXT,
  created_at INTEGER NOT NULL,
  -- The documents come last: to reach a column behind them, the list would have to read through every track.
  score_breakdown_json TEXT,
  simbrief_json TEXT,
  roster_json TEXT,
  track_json TEXT
) STRICT;
CREATE INDEX idx_flight_log_pilot_completed ON flight_log (pilot_id, actual_arrival_at DESC);
CREATE INDEX idx_flight_log_airline ON flight_log (airline_id) WHERE airline_id IS NOT NULL;
-- Answers the career's totals without a walk through the rows, which their documents spread over many pages.
CREATE INDEX idx_flight_log_totals ON flight_log (pilot_id, block_minutes, aircraft_code);

CREATE TABLE crew_member (
  id INTEGER PRIMARY KEY,
  airline_id INTEGER,
  base_icao TEXT NOT NULL,
  seat TEXT NOT NULL,
  rank TEXT NOT NULL,
  name TEXT NOT NULL,
  gender TEXT NOT NULL,
  nationality TEXT,
  portrait TEXT NOT NULL,
  age INTEGER NOT NULL,
  years_of_service INTEGER NOT NULL,
  total_hours_h INTEGER,
  languages TEXT NOT NULL,
  certifications TEXT NOT NULL,
  avatar_seed INTEGER NOT NULL,
  legs_with_player INTEGER NOT NULL DEFAULT 0,
  last_flown_at INTEGER,
  created_at INTEGER NOT NULL,
  left_at INTEGER,
  left_reason TEXT,
  FOREIGN KEY (airline_id) REFERENCES airline(id) ON DELETE CASCADE
) STRICT;
CREATE INDEX idx_crew_member_pool ON crew_member (base_icao, airline_id);
`;
