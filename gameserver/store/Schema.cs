namespace Lanternfall.GameServer;

/// <summary>The tables. Times are Unix milliseconds, ids random hexadecimal texts.</summary>
static class Schema
{
    /// <summary>Each makes the next version of the file, which keeps how many of them it has seen. What was once released stays as it is.</summary>
    public static readonly string[] Steps = [Tables, Answers, Sessions];

    /// <summary>The hash of each user's newest token.</summary>
    const string Sessions = "ALTER TABLE users ADD COLUMN session TEXT;";

    const string Answers = """
        CREATE TABLE answers (
            request TEXT PRIMARY KEY,             -- see Call.Key
            answer TEXT NOT NULL,
            given INTEGER NOT NULL);
        CREATE INDEX answers_by_age ON answers (given);
        """;

    const string Tables = """
        CREATE TABLE users (
            id TEXT PRIMARY KEY,
            region INTEGER NOT NULL,
            platform INTEGER NOT NULL,
            token TEXT NOT NULL,                  -- hash of the credential
            name TEXT NOT NULL DEFAULT '',
            folded TEXT,                          -- the name as it is compared; null until named
            country TEXT NOT NULL DEFAULT '',
            language TEXT NOT NULL DEFAULT 'EN',
            standing INTEGER NOT NULL DEFAULT 0,  -- see Standing
            created INTEGER NOT NULL,
            seen INTEGER NOT NULL,
            UNIQUE (region, platform, token),
            UNIQUE (region, folded));

        CREATE TABLE documents (
            player TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
            collection TEXT NOT NULL,
            id TEXT NOT NULL,
            members TEXT NOT NULL,                -- JSON as it arrived, without the id
            updated INTEGER NOT NULL,
            PRIMARY KEY (player, collection));

        CREATE TABLE scores (
            player TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
            region INTEGER NOT NULL,
            board TEXT NOT NULL,
            value INTEGER NOT NULL,
            reached INTEGER NOT NULL,
            note TEXT NOT NULL,
            settled INTEGER NOT NULL DEFAULT 0,   -- 1 from a season's end to the next score
            PRIMARY KEY (player, board));
        CREATE INDEX scores_by_rank ON scores (region, board, value DESC, reached, player);

        -- Who is listed: named accounts that have scored and were not kicked (2 and up).
        CREATE VIEW ranked AS
            SELECT scores.*, users.name, users.language FROM scores JOIN users ON users.id = scores.player
            WHERE scores.value > 0 AND users.name <> '' AND users.standing < 2;

        CREATE TABLE letters (
            id TEXT PRIMARY KEY,
            player TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
            source TEXT NOT NULL,                 -- what it was sent for: nobody gets the same letter twice
            title TEXT NOT NULL,
            content TEXT NOT NULL,
            items TEXT NOT NULL,
            sent INTEGER NOT NULL,
            expires INTEGER NOT NULL,
            taken INTEGER NOT NULL DEFAULT 0,
            UNIQUE (player, source));

        CREATE TABLE coupon_uses (
            code TEXT NOT NULL,
            player TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
            PRIMARY KEY (code, player));

        CREATE TABLE chat (
            number INTEGER PRIMARY KEY AUTOINCREMENT,
            id TEXT NOT NULL UNIQUE,
            region INTEGER NOT NULL,
            player TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
            content TEXT NOT NULL);
        CREATE INDEX chat_by_region ON chat (region, number);

        CREATE TABLE push_tokens (
            player TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
            platform INTEGER NOT NULL,
            token TEXT NOT NULL,
            PRIMARY KEY (player, platform));

        CREATE TABLE seasons (ended INTEGER PRIMARY KEY);
        """;
}
