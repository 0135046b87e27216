-- Only text and bigint, so that both databases read it alike. Times are milliseconds since 1970.
create table players (
    id text primary key, name text not null, role bigint not null default 0, token text,
    land text not null, channel text not null, language text not null, gifts bigint not null default 0,
    blocked text, until bigint, push bigint not null default 0, night bigint not null default 0,
    made bigint not null, seen bigint not null, removed bigint
);
create unique index names on players (lower(name));

create table keys (hash text primary key, player text not null);
create index keys_of on keys (player);

create table logins (kind text not null, subject text not null, player text, password text, primary key (kind, subject));
create index logins_of on logins (player);
-- what a browser brings back to the game: good once, for ten minutes
create table codes (hash text primary key, kind text not null, subject text not null, challenge text not null, until bigint not null);

create table saves (
    player text primary key, version bigint not null, token text not null, at bigint not null,
    played bigint not null, must bigint not null default 0, record text not null
);
create table kept (
    player text not null, at bigint not null, why text not null, version bigint not null, played bigint not null, record text not null,
    primary key (player, at)
);

create table scores (
    board text not null, player text not null, score bigint not null, at bigint not null, extra text not null,
    primary key (board, player)
);
create index places on scores (board, score desc, at);
create index scores_of on scores (player);

create table mails (id text primary key, player text, titles text not null, items text not null, made bigint not null, until bigint not null);
create index mails_for on mails (player, until);
create table coupons (code text primary key, items text not null, until bigint not null, uses bigint not null);
create table gifts (
    player text not null, number bigint not null, reason text not null, items text not null, at bigint not null,
    primary key (player, number)
);
create unique index reasons on gifts (player, reason);

create table blocks (player text not null, other text not null, name text not null, primary key (player, other));
create table settings (name text primary key, value text not null);
-- what the operator wants said; kind `leave` sends one player away
create table notices (number bigint primary key, kind text not null, text text not null, at bigint not null);
