/**
 * The database schema, as the steps that build it. A database's `user_version` says how many of
 * them it has had. To change the schema, add a step at the end; never edit an earlier one.
 */
export const migrations: string[] = [
  // 1. Data folders from before there were migrations have these tables already.
  `CREATE TABLE IF NOT EXISTS documents (
    path TEXT PRIMARY KEY,
    collection TEXT NOT NULL,
    owner TEXT,
    fields TEXT,
    created INTEGER NOT NULL,
    updated INTEGER NOT NULL
  );
  CREATE INDEX IF NOT EXISTS documentsByOwner ON documents (collection, owner, updated);
  CREATE INDEX IF NOT EXISTS documentsByTime ON documents (updated);

  CREATE TABLE IF NOT EXISTS signing_key (key BLOB NOT NULL) STRICT;

  CREATE TABLE IF NOT EXISTS accounts (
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

  CREATE TABLE IF NOT EXISTS sessions (
    id TEXT PRIMARY KEY,
    uid TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
    provider TEXT NOT NULL,
    signed_in_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX IF NOT EXISTS sessions_by_account ON sessions (uid);

  CREATE TABLE IF NOT EXISTS codes (
    hash TEXT PRIMARY KEY,
    uid TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
    purpose TEXT NOT NULL,
    expires_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX IF NOT EXISTS codes_by_account ON codes (uid);

  CREATE TABLE IF NOT EXISTS tries (what TEXT NOT NULL, at INTEGER NOT NULL) STRICT;
  CREATE INDEX IF NOT EXISTS tries_by_what ON tries (what, at);

  CREATE TABLE IF NOT EXISTS mails (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    recipient TEXT NOT NULL,
    reply_to TEXT,
    subject TEXT NOT NULL,
    text TEXT NOT NULL,
    html TEXT NOT NULL,
    sent_at TEXT NOT NULL
  ) STRICT;

  CREATE TABLE IF NOT EXISTS reminder_plans (
    path TEXT PRIMARY KEY,
    owner TEXT NOT NULL,
    time_zone TEXT NOT NULL,
    series TEXT NOT NULL,
    occurrence TEXT,
    due INTEGER,
    version INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX IF NOT EXISTS reminder_plans_by_due ON reminder_plans (due);
  CREATE INDEX IF NOT EXISTS reminder_plans_by_owner ON reminder_plans (owner, time_zone);

  CREATE TABLE IF NOT EXISTS reminder_mails (
    occurrence TEXT NOT NULL,
    event TEXT NOT NULL,
    days_away INTEGER NOT NULL,
    PRIMARY KEY (occurrence, event)
  ) STRICT, WITHOUT ROWID;`,

  // Plans know whether their user can be reached. Version 0 has them all planned anew.
  `ALTER TABLE reminder_plans ADD COLUMN is_reachable INTEGER NOT NULL DEFAULT 1;
  DROP INDEX reminder_plans_by_owner;
  CREATE INDEX reminder_plans_by_owner ON reminder_plans (owner, time_zone, is_reachable);
  UPDATE reminder_plans SET version = 0;`,

  // The outbox is also the queue for an SMTP server. Earlier mails are kept, and never sent.
  `ALTER TABLE mails ADD COLUMN uuid TEXT;
  ALTER TABLE mails ADD COLUMN owner TEXT;
  ALTER TABLE mails ADD COLUMN state TEXT NOT NULL DEFAULT 'kept';
  ALTER TABLE mails ADD COLUMN failures INTEGER NOT NULL DEFAULT 0;
  ALTER TABLE mails ADD COLUMN next_try_at INTEGER NOT NULL DEFAULT 0;
  ALTER TABLE mails ADD COLUMN error TEXT;
  CREATE INDEX mails_by_owner ON mails (owner);
  CREATE INDEX mails_in_queue ON mails (next_try_at, id) WHERE state = 'queued';`,

  // Batch fingerprints, and indexes that keep a user's operations independent of what is stored.
  `ALTER TABLE documents ADD COLUMN batch TEXT;
  CREATE INDEX documents_by_owner ON documents (owner) WHERE owner IS NOT NULL;
  CREATE INDEX tombstones_by_time ON documents (updated) WHERE fields IS NULL;

  CREATE TABLE lookups (
    field TEXT NOT NULL,
    value TEXT NOT NULL,
    owner TEXT NOT NULL,
    path TEXT NOT NULL,
    PRIMARY KEY (field, value, owner, path)
  ) STRICT, WITHOUT ROWID;
  WITH indexed (collection, field) AS (VALUES
    ('contacts', 'eventDateKey'), ('emailLogs', 'sendReservationKey'),
    ('groupCards', 'creatorUid'), ('groupCards', 'contributorUids'))
  INSERT OR IGNORE INTO lookups
    SELECT collection || '.' || field, node.atom, coalesce(owner, ''), documents.path
    FROM indexed JOIN documents USING (collection),
      json_tree(iif(json_valid(fields), fields, '{}'), '$.' || field) AS node
    WHERE node.key = 'stringValue';`,

  // Attempts are stored as hashes, and go with their account. So do mails from before they had owners.
  `DROP TABLE tries;
  CREATE TABLE tries (
    what TEXT NOT NULL,
    at INTEGER NOT NULL,
    uid TEXT REFERENCES accounts ON DELETE CASCADE
  ) STRICT;
  CREATE INDEX tries_by_what ON tries (what, at);
  CREATE INDEX tries_by_account ON tries (uid);
  UPDATE mails SET owner = (SELECT uid FROM accounts WHERE email = coalesce(reply_to, recipient))
    WHERE owner IS NULL;`,

  // What visitors did on the website.
  `CREATE TABLE visitor_events (
    at INTEGER NOT NULL,
    name TEXT NOT NULL,
    visitor TEXT NOT NULL,
    session TEXT NOT NULL,
    uid TEXT REFERENCES accounts ON DELETE CASCADE,
    metadata TEXT NOT NULL
  ) STRICT;
  CREATE INDEX visitor_events_by_time ON visitor_events (at);
  CREATE INDEX visitor_events_by_account ON visitor_events (uid, at, name);
  CREATE INDEX campaign_visits_by_session ON visitor_events (session) WHERE name = 'utm_visit';`,

  // A row here asks for the file to be rewritten. Older folders still hold what was deleted from them.
  `CREATE TABLE rewrite_due (id INTEGER PRIMARY KEY) STRICT;
  INSERT INTO rewrite_due VALUES (1);`,

  // Older folders kept the mails of deleted accounts, and stored a Slack channel with its "#".
  `DELETE FROM mails WHERE uuid IS NULL AND owner IS NULL AND recipient LIKE '%@%';
  INSERT OR IGNORE INTO rewrite_due VALUES (1);
  UPDATE documents SET updated = updated + 1,
    fields = replace(fields, '"channelName":{"stringValue":"#', '"channelName":{"stringValue":"')
    WHERE collection = 'users' AND instr(fields, '"channelName":{"stringValue":"#');`,

  // Mails know when they stop being true. Plans and sent reminders know their time by the clock.
  `ALTER TABLE mails ADD COLUMN expires_at INTEGER;
  ALTER TABLE reminder_plans ADD COLUMN planned_at INTEGER NOT NULL DEFAULT 0;
  ALTER TABLE reminder_mails ADD COLUMN sent_at INTEGER NOT NULL DEFAULT 0;`,

  // Mails that were already waiting then may say "is tomorrow", so they get a day.
  `UPDATE mails SET expires_at = 1000 * unixepoch(sent_at, '+1 day')
    WHERE state = 'queued' AND expires_at IS NULL AND owner IS NOT NULL;`,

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
];
