-- what proves that a page came from here: with it anybody could sign in as others, so backups leave it out
create table pagekeys (day bigint primary key, text text not null);
-- a pause without an end of its own closed nothing until now: so it ends where it begins
insert into settings select 'ClosedTo', value from settings where name = 'ClosedFrom' and value > coalesce((select value from settings where name = 'ClosedTo'), '')
on conflict (name) do update set value = excluded.value;
