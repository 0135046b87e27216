-- what proves that a page came from here: with it anybody could sign in as others, so backups leave it out
create table pagekeys (day bigint primary key, text text not null);
