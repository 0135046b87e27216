-- whoever the operator has taken out of the rankings stays out
alter table players add column unranked bigint not null default 0;
