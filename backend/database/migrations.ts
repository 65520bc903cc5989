/**
 * The database schema, as the steps that build it. To change the schema, add a step at the end;
 * never edit an earlier one.
 */
const steps = [
  `CREATE TABLE documents (
    path TEXT PRIMARY KEY,
    collection TEXT NOT NULL,
    owner TEXT,
    fields TEXT,
    created INTEGER NOT NULL,
    updated INTEGER NOT NULL,
    batch TEXT
  );
  CREATE INDEX documentsByOwner ON documents (collection, owner, updated);
  CREATE INDEX documentsByTime ON documents (updated);
  CREATE INDEX documents_by_owner ON documents (owner) WHERE owner IS NOT NULL;
  CREATE INDEX tombstones_by_time ON documents (updated) WHERE fields IS NULL;

  CREATE TABLE lookups (
    field TEXT NOT NULL,
    value TEXT NOT NULL,
    owner TEXT NOT NULL,
    path TEXT NOT NULL,
    PRIMARY KEY (field, value, owner, path)
  ) STRICT, WITHOUT ROWID;

  CREATE TABLE signing_key (key BLOB NOT NULL) STRICT;

  CREATE TABLE accounts (
    uid TEXT PRIMARY KEY,
    email TEXT NOT NULL UNIQUE,
    email_verified INTEGER NOT NULL DEFAULT 0,
    password BLOB,
    google_id TEXT UNIQUE,
    name TEXT,
    photo TEXT,
    created_at INTEGER NOT NULL,
    signed_in_at INTEGER NOT NULL
  ) STRICT;

  CREATE TABLE sessions (
    id TEXT PRIMARY KEY,
    uid TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
    provider TEXT NOT NULL,
    signed_in_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX sessions_by_account ON sessions (uid);

  CREATE TABLE codes (
    hash TEXT PRIMARY KEY,
    uid TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
    purpose TEXT NOT NULL,
    expires_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX codes_by_account ON codes (uid);

  CREATE TABLE tries (
    what TEXT NOT NULL,
    at INTEGER NOT NULL,
    uid TEXT REFERENCES accounts ON DELETE CASCADE
  ) STRICT;
  CREATE INDEX tries_by_what ON tries (what, at);
  CREATE INDEX tries_by_account ON tries (uid);

  CREATE TABLE mails (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    uuid TEXT,
    owner TEXT,
    recipient TEXT NOT NULL,
    reply_to TEXT,
    subject TEXT NOT NULL,
    text TEXT NOT NULL,
    html TEXT NOT NULL,
    sent_at TEXT NOT NULL,
    expires_at INTEGER,
    state TEXT NOT NULL DEFAULT 'kept',
    failures INTEGER NOT NULL DEFAULT 0,
    next_try_at INTEGER NOT NULL DEFAULT 0,
    error TEXT
  ) STRICT;
  CREATE INDEX mails_by_owner ON mails (owner);
  CREATE INDEX mails_in_queue ON mails (next_try_at, id) WHERE state = 'queued';

  CREATE TABLE reminder_plans (
    path TEXT PRIMARY KEY,
    owner TEXT NOT NULL,
    time_zone TEXT NOT NULL,
    is_reachable INTEGER NOT NULL,
    series TEXT NOT NULL,
    occurrence TEXT,
    due INTEGER,
    version INTEGER NOT NULL,
    planned_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX reminder_plans_by_due ON reminder_plans (due);
  CREATE INDEX reminder_plans_by_owner ON reminder_plans (owner, time_zone, is_reachable);

  CREATE TABLE reminder_mails (
    occurrence TEXT NOT NULL,
    event TEXT NOT NULL,
    days_away INTEGER NOT NULL,
    sent_at INTEGER NOT NULL,
    PRIMARY KEY (occurrence, event)
  ) STRICT, WITHOUT ROWID;

  CREATE TABLE visitor_events (
    at INTEGER NOT NULL,
    name TEXT NOT NULL,
    visitor TEXT NOT NULL,
    session TEXT NOT NULL,
    uid TEXT REFERENCES accounts ON DELETE CASCADE,
    metadata TEXT NOT NULL
  ) STRICT;
  CREATE INDEX visitor_events_by_time ON visitor_events (at);
  CREATE INDEX visitor_events_by_account ON visitor_events (uid, at, name);
  CREATE INDEX campaign_visits_by_session ON visitor_events (session) WHERE name = 'utm_visit';

  -- A row here asks for the file to be rewritten.
  CREATE TABLE rewrite_due (id INTEGER PRIMARY KEY) STRICT;`,

  // A date's messages are found without reading all others.
  `INSERT OR IGNORE INTO lookups
    SELECT collection || '.eventId', eventId, coalesce(owner, ''), path
    FROM (SELECT *, iif(json_valid(fields), fields, '{}') ->> '$.eventId.stringValue' AS eventId
      FROM documents WHERE collection LIKE 'users/%/greetings')
    WHERE eventId IS NOT NULL;`,

  // The answers that clients haven't confirmed, in place of the fingerprints in documents.
  `CREATE TABLE answers (
    client TEXT NOT NULL,
    time INTEGER NOT NULL,
    batch TEXT NOT NULL,
    results TEXT NOT NULL,
    PRIMARY KEY (client, time)
  ) STRICT, WITHOUT ROWID;
  ALTER TABLE documents DROP COLUMN batch;`,

  // Old mails and unused sessions can be found.
  `CREATE INDEX mails_by_time ON mails (sent_at);
  ALTER TABLE sessions ADD COLUMN used_at INTEGER NOT NULL DEFAULT 0;
  UPDATE sessions SET used_at = 1000 * unixepoch();`,

  // A date says what was sent for its occurrences. Keys are "ready-<date ID>-<YYYY-MM-DD>".
  `UPDATE documents SET updated = updated + 1,
    fields = json_set(fields, '$.sends', json_object('mapValue', json_object('fields', json(sends))))
  FROM (
    SELECT event, owner AS sender, json_group_object(day, json_object('mapValue', json_object(
      'fields', json_object(
        'status', json_object('stringValue', iif(failed, 'failed', 'sent')),
        'at', json_object('stringValue', at),
        'to', json(log -> '$.to'),
        'greetingId', json(log -> '$.greetingId'),
        'shareId', json(log -> '$.shareId'))))) AS sends
    FROM (
      SELECT *, max(iif(failed, 0, 1) || at) FROM (
        SELECT substr(value, 7, length(value) - 17) AS event, substr(value, -10) AS day, fields AS log,
          documents.owner, fields ->> '$.status.stringValue' = 'failed' AS failed,
          fields ->> '$.createdAt.timestampValue' AS at
        FROM lookups JOIN documents USING (path) WHERE field = 'emailLogs.sendReservationKey')
      GROUP BY event, day, owner)
    GROUP BY event, owner)
  WHERE path = 'events/' || event AND owner = sender AND json_valid(fields);
  DELETE FROM lookups WHERE field = 'emailLogs.sendReservationKey';`,

  // A user's plans are made anew together.
  `DROP INDEX reminder_plans_by_owner;
  CREATE INDEX reminder_plans_by_owner ON reminder_plans (owner);`,

  // Every start makes all plans anew.
  'ALTER TABLE reminder_plans DROP COLUMN version;',

  // The document versions with which servers have started.
  'CREATE TABLE starts (version INTEGER PRIMARY KEY) STRICT;',

  // A user's dates are found by month and day.
  `CREATE INDEX dates_by_day ON documents
    (owner, substr(iif(json_valid(fields), fields, '{}') ->> '$.rawDate.stringValue', 6, 5))
    WHERE collection = 'events';`,

  // And a date's reminder without reading all others.
  `INSERT OR IGNORE INTO lookups
    SELECT 'reminders.eventId', eventId, coalesce(owner, ''), path
    FROM (SELECT *, iif(json_valid(fields), fields, '{}') ->> '$.eventId.stringValue' AS eventId
      FROM documents WHERE collection = 'reminders')
    WHERE eventId IS NOT NULL;`,
];

/** No schema before the first step's was ever released. */
const unreleased = 9;

/** A database's `user_version` once it has had all steps. */
export const latestVersion = unreleased + steps.length;

/**
 * Returns the steps that a database at `version` still lacks, and migrate() runs them in order.
 * Each step raises the version by one from 9, so a step's place in the list is its identity:
 * moving or removing one would shift all later ones. Version 0, a new file, gets all ten steps, 10
 * skips the first, and 19 gets none. Without the lower bound of 0, version 0 would give slice(-9),
 * which counts from the end and would leave out the first step with its tables. A version above
 * the latest also yields no steps, so openDatabase refuses such a file before it migrates.
 */
export const stepsAfter = (version: number) => steps.slice(Math.max(0, version - unreleased));
