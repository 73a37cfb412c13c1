/** The pilot and what they have earned and own. `pilot_hangar` is only ever read, from old installations. */
export const PILOT_TABLES = `
CREATE TABLE pilot (
  id INTEGER PRIMARY KEY,
  name TEXT NOT NULL,
  level INTEGER NOT NULL DEFAULT 1,
  xp INTEGER NOT NULL DEFAULT 0,
  money INTEGER NOT NULL DEFAULT 0,
  reputation INTEGER NOT NULL DEFAULT 60,
  avatar_id TEXT,
  callsign TEXT,
  nationality TEXT,
  home_base_icao TEXT REFERENCES airport(icao) ON DELETE SET NULL,
  current_location_icao TEXT REFERENCES airport(icao) ON DELETE SET NULL,
  current_airline_id INTEGER REFERENCES airline(id) ON DELETE SET NULL,
  airline_joined_at INTEGER,
  airline_flight_hours REAL NOT NULL DEFAULT 0,
  created_at INTEGER NOT NULL,
  airline_training_granted INTEGER NOT NULL DEFAULT 0,
  airline_base_icao TEXT,
  total_pax_carried INTEGER NOT NULL DEFAULT 0,
  pay_level INTEGER NOT NULL DEFAULT 0,
  career_path TEXT NOT NULL DEFAULT 'airline'
) STRICT;

CREATE TABLE pilot_license (
  pilot_id INTEGER NOT NULL REFERENCES pilot(id) ON DELETE CASCADE,
  aircraft_code TEXT NOT NULL REFERENCES aircraft_type(code) ON DELETE CASCADE,
  acquired_at INTEGER NOT NULL,
  PRIMARY KEY (pilot_id, aircraft_code)
) STRICT;

CREATE TABLE pilot_airline_history (
  id INTEGER PRIMARY KEY AUTOINCREMENT,
  pilot_id INTEGER NOT NULL,
  airline_id INTEGER NOT NULL REFERENCES airline(id) ON DELETE RESTRICT,
  joined_at INTEGER NOT NULL,
  resigned_at INTEGER,
  flight_hours REAL
) STRICT;
CREATE INDEX idx_pilot_airline_history_pilot ON pilot_airline_history (pilot_id, joined_at DESC);

CREATE TABLE career_event (
  id INTEGER PRIMARY KEY AUTOINCREMENT,
  pilot_id INTEGER NOT NULL,
  type TEXT NOT NULL,
  occurred_at INTEGER NOT NULL,
  title TEXT NOT NULL,
  detail TEXT NOT NULL DEFAULT '',
  meta_json TEXT NOT NULL DEFAULT '{}'
) STRICT;
CREATE INDEX idx_career_event_pilot ON career_event (pilot_id, occurred_at DESC);

CREATE TABLE checkride_enrolment (
  pilot_id INTEGER NOT NULL REFERENCES pilot(id) ON DELETE CASCADE,
  group_key TEXT NOT NULL,
  fee_paid INTEGER NOT NULL,
  attempts_used INTEGER NOT NULL DEFAULT 0,
  attempts_total INTEGER NOT NULL,
  enrolled_at INTEGER NOT NULL,
  last_attempt_at INTEGER,
  PRIMARY KEY (pilot_id, group_key)
) STRICT;

CREATE TABLE pilot_hangar (
  pilot_id INTEGER NOT NULL REFERENCES pilot(id) ON DELETE CASCADE,
  aircraft_code TEXT NOT NULL REFERENCES aircraft_type(code) ON DELETE CASCADE,
  added_at INTEGER NOT NULL,
  PRIMARY KEY (pilot_id, aircraft_code)
) STRICT;
CREATE INDEX idx_pilot_hangar_code ON pilot_hangar (aircraft_code);

CREATE TABLE transaction_log (
  id INTEGER PRIMARY KEY,
  pilot_id INTEGER NOT NULL REFERENCES pilot(id) ON DELETE CASCADE,
  occurred_at INTEGER NOT NULL,
  category TEXT NOT NULL,
  amount INTEGER NOT NULL,
  description TEXT NOT NULL,
  balance_after INTEGER NOT NULL
) STRICT;
CREATE INDEX idx_transaction_log_pilot_time ON transaction_log (pilot_id, occurred_at DESC);

CREATE TABLE pilot_aircraft (
  id INTEGER PRIMARY KEY,
  pilot_id INTEGER NOT NULL REFERENCES pilot(id) ON DELETE CASCADE,
  aircraft_code TEXT NOT NULL REFERENCES aircraft_type(code),
  registration TEXT NOT NULL UNIQUE,
  name TEXT,
  condition TEXT NOT NULL CHECK (condition IN ('new', 'used')),
  purchased_at INTEGER NOT NULL,
  purchase_price INTEGER NOT NULL,
  age_years_at_purchase REAL NOT NULL DEFAULT 0,
  total_hours INTEGER NOT NULL DEFAULT 0,
  hours_at_purchase INTEGER NOT NULL DEFAULT 0,
  location_icao TEXT NOT NULL REFERENCES airport(icao)
) STRICT;
CREATE INDEX idx_pilot_aircraft_pilot ON pilot_aircraft (pilot_id);
CREATE INDEX idx_pilot_aircraft_code ON pilot_aircraft (aircraft_code);
CREATE INDEX idx_pilot_aircraft_location ON pilot_aircraft (location_icao);

CREATE TABLE used_aircraft_listing (
  id TEXT PRIMARY KEY,
  aircraft_code TEXT NOT NULL REFERENCES aircraft_type(code),
  registration TEXT NOT NULL,
  age_years REAL NOT NULL,
  total_hours INTEGER NOT NULL,
  condition_grade TEXT NOT NULL,
  list_price INTEGER NOT NULL,
  location_icao TEXT NOT NULL REFERENCES airport(icao),
  generated_at INTEGER NOT NULL
) STRICT;
CREATE INDEX idx_used_aircraft_listing_generated ON used_aircraft_listing (generated_at);
`;
