/** Delivered mail and news, and the follow-ups queued for later. */
export const INBOX_TABLES = `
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
) STRICT;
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
`;
