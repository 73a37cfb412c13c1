-- A career as version 20 of the schema left it. Players have such files, so this one never changes.
CREATE TABLE _migrations (
      version INTEGER PRIMARY KEY,
      description TEXT NOT NULL,
      applied_at INTEGER NOT NULL
    ) STRICT;
CREATE TABLE airport (
  id INTEGER PRIMARY KEY,
  icao TEXT NOT NULL UNIQUE,
  iata TEXT,
  name TEXT NOT NULL,
  city TEXT NOT NULL,
  country TEXT NOT NULL,
  region TEXT,
  latitude REAL NOT NULL,
  longitude REAL NOT NULL,
  elevation_ft INTEGER,
  type TEXT,
  scheduled INTEGER NOT NULL DEFAULT 0
) STRICT;
CREATE INDEX idx_airport_icao ON airport (icao);
CREATE INDEX idx_airport_iata ON airport (iata);
CREATE INDEX idx_airport_type ON airport (type);
CREATE INDEX idx_airport_country ON airport (country);
CREATE TABLE airport_runway (
  id INTEGER PRIMARY KEY,
  airport_icao TEXT NOT NULL REFERENCES airport(icao) ON DELETE CASCADE,
  length_ft INTEGER,
  width_ft INTEGER,
  surface TEXT,
  closed INTEGER NOT NULL DEFAULT 0,
  le_id TEXT,
  le_lat REAL,
  le_lon REAL,
  le_elev_ft INTEGER,
  le_hdg_deg REAL,
  he_id TEXT,
  he_lat REAL,
  he_lon REAL,
  he_elev_ft INTEGER,
  he_hdg_deg REAL
) STRICT;
CREATE INDEX idx_airport_runway_icao ON airport_runway (airport_icao);
CREATE TABLE airport_frequency (
  id INTEGER PRIMARY KEY AUTOINCREMENT,
  airport_icao TEXT NOT NULL REFERENCES airport(icao) ON DELETE CASCADE,
  type TEXT NOT NULL,
  description TEXT,
  mhz REAL NOT NULL
) STRICT;
CREATE INDEX idx_airport_freq_icao ON airport_frequency (airport_icao);
CREATE TABLE aircraft_type (
  id INTEGER PRIMARY KEY,
  code TEXT NOT NULL UNIQUE,
  name TEXT NOT NULL,
  manufacturer TEXT NOT NULL,
  category TEXT NOT NULL,
  pax_typical INTEGER NOT NULL,
  pax_max INTEGER NOT NULL,
  range_nm INTEGER NOT NULL,
  cruise_speed_kts INTEGER NOT NULL,
  cruise_altitude_ft INTEGER NOT NULL,
  engine_type TEXT NOT NULL,
  engine_count INTEGER NOT NULL,
  simbrief_type TEXT NOT NULL,
  min_pilot_level INTEGER NOT NULL DEFAULT 1,
  type_rating_cost INTEGER NOT NULL DEFAULT 0,
  purchase_price INTEGER NOT NULL DEFAULT 0,
  mtow_kg INTEGER NOT NULL,
  icao_wake TEXT NOT NULL,
  min_runway_m INTEGER NOT NULL
) STRICT;
CREATE INDEX idx_aircraft_type_code ON aircraft_type (code);
CREATE INDEX idx_aircraft_type_category ON aircraft_type (category);
CREATE TABLE airline (
  id INTEGER PRIMARY KEY,
  icao TEXT NOT NULL UNIQUE,
  iata TEXT,
  name TEXT NOT NULL,
  callsign TEXT,
  country TEXT NOT NULL,
  airline_type TEXT NOT NULL,
  size INTEGER NOT NULL DEFAULT 0,
  founding_year INTEGER,
  alliance TEXT,
  brand_color TEXT,
  min_pilot_level INTEGER NOT NULL DEFAULT 1
) STRICT;
CREATE INDEX idx_airline_icao ON airline (icao);
CREATE INDEX idx_airline_iata ON airline (iata);
CREATE INDEX idx_airline_type ON airline (airline_type);
CREATE INDEX idx_airline_alliance ON airline (alliance);
CREATE INDEX idx_airline_min_level ON airline (min_pilot_level);
CREATE TABLE airline_hub (
  airline_id INTEGER NOT NULL REFERENCES airline(id) ON DELETE CASCADE,
  airport_icao TEXT NOT NULL REFERENCES airport(icao) ON DELETE CASCADE,
  PRIMARY KEY (airline_id, airport_icao)
) STRICT;
CREATE TABLE airline_destination (
  airline_id INTEGER NOT NULL REFERENCES airline(id) ON DELETE CASCADE,
  airport_icao TEXT NOT NULL REFERENCES airport(icao) ON DELETE CASCADE,
  PRIMARY KEY (airline_id, airport_icao)
) STRICT;
CREATE INDEX idx_airline_destination_airport ON airline_destination (airport_icao);
CREATE TABLE airline_fleet (
  airline_id INTEGER NOT NULL REFERENCES airline(id) ON DELETE CASCADE,
  aircraft_code TEXT NOT NULL REFERENCES aircraft_type(code) ON DELETE CASCADE,
  count INTEGER NOT NULL DEFAULT 1,
  PRIMARY KEY (airline_id, aircraft_code)
) STRICT;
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
, prior_block_minutes INTEGER NOT NULL DEFAULT 0, prior_flights INTEGER NOT NULL DEFAULT 0, portrait TEXT) STRICT;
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
  score_breakdown_json TEXT,
  simbrief_json TEXT,
  roster_json TEXT,
  track_json TEXT
, diverted_to_icao TEXT REFERENCES airport(icao)) STRICT;
CREATE INDEX idx_flight_log_pilot_completed ON flight_log (pilot_id, actual_arrival_at DESC);
CREATE INDEX idx_flight_log_airline ON flight_log (airline_id) WHERE airline_id IS NOT NULL;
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
CREATE TABLE inbox_item (
  id TEXT PRIMARY KEY,
  channel TEXT NOT NULL,
  template_id TEXT NOT NULL,
  sender TEXT NOT NULL,
  subject TEXT NOT NULL,
  body TEXT NOT NULL,
  category TEXT NOT NULL,
  priority TEXT NOT NULL,
  created_at INTEGER NOT NULL,
  expires_at INTEGER,
  read_at INTEGER,
  status TEXT NOT NULL,
  actions TEXT NOT NULL DEFAULT '[]',
  response_chosen TEXT,
  meta TEXT NOT NULL DEFAULT '{}',
  pinned_at INTEGER,
  sender_person TEXT,
  sender_region TEXT,
  sender_org TEXT,
  sender_portrait TEXT
, archived_at INTEGER, deleted_at INTEGER) STRICT;
CREATE INDEX idx_inbox_item_feed ON inbox_item (channel, status, created_at DESC);
CREATE INDEX idx_inbox_item_expiry ON inbox_item (status, expires_at);
CREATE TABLE inbox_pending (
  id TEXT PRIMARY KEY,
  template_id TEXT NOT NULL,
  "trigger" TEXT NOT NULL,
  condition TEXT,
  meta TEXT NOT NULL DEFAULT '{}',
  created_at INTEGER NOT NULL
) STRICT;
CREATE INDEX idx_inbox_pending_template ON inbox_pending (template_id);
CREATE TABLE app_settings (
  key TEXT PRIMARY KEY,
  value TEXT NOT NULL,
  updated_at INTEGER NOT NULL
) STRICT;
CREATE INDEX idx_flight_log_landed ON flight_log (pilot_id, COALESCE(diverted_to_icao, arrival_icao));
CREATE INDEX idx_inbox_item_archived ON inbox_item (channel, archived_at);
CREATE INDEX idx_inbox_item_template ON inbox_item (template_id, created_at);
CREATE INDEX idx_inbox_item_flight
        ON inbox_item (template_id, IIF(json_valid(meta), json_extract(meta, '$.flightLogId'), NULL));
INSERT INTO _migrations VALUES (1, '', 0), (11, '', 0), (12, '', 0), (13, '', 0), (14, '', 0), (15, '', 0), (16, '', 0), (17, '', 0), (18, '', 0), (19, '', 0), (20, '', 0);
INSERT INTO pilot (id, name, created_at) VALUES (1, 'Ada', 1);
