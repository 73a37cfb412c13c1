/** The career's own copy of the world reference data, filled by the seed run. */
export const WORLD_TABLES = `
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
`;
