-- the line on which a game of his listens just now: the servers on one database know each other's
alter table players add column line text;
