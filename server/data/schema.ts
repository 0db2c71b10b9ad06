/**
 * Days are stored as days since 1970, see rules/days.ts.
 *
 * `units` is the one table that grows with use: three years of 200 habits are 200,000 rows. Its key keeps the days of
 * a habit side by side, so that reading them costs the same however many other accounts there are.
 */
const FIRST = `
create table accounts (
  id integer primary key autoincrement,
  name text not null,
  registration_datetime text not null,
  is_onboarding_finished integer not null default 0,
  data text not null default '',
  gender text,
  birth_year integer,
  country text,
  device_language text,
  time_zone integer not null default 0,
  web_uuid text unique,
  origin text not null default '{}'
) strict;

create table credentials (
  provider text not null,
  identity text not null,
  account_id integer not null references accounts on delete cascade,
  password_hash text,
  primary key (provider, identity)
) strict, without rowid;
create index credentials_of_account on credentials (account_id);

create table devices (
  idfv text primary key,
  account_id integer not null references accounts on delete cascade
) strict, without rowid;
create index devices_of_account on devices (account_id);

create table tokens (
  hash text primary key,
  account_id integer not null references accounts on delete cascade,
  idfv text not null
) strict, without rowid;
create index tokens_of_account on tokens (account_id);
create index tokens_of_device on tokens (idfv);

create table reset_codes (
  email text primary key,
  code text not null,
  sent_at integer not null,
  wrong_tries integer not null default 0
) strict, without rowid;

create table attempts (
  kind text not null,
  email text not null,
  at integer not null
) strict;
create index attempts_by_email on attempts (email, kind, at);

create table habits (
  id integer primary key autoincrement,
  user_id integer not null references accounts on delete cascade,
  type text not null,
  habit_id integer,
  name text,
  icon_id integer,
  creation_datetime text not null,
  first_day integer not null,
  deleted_at text,
  base_course_id integer not null,
  base_course_version integer not null,
  required_chapters_count integer not null,
  places text not null default '[]',
  reflection_reminder_time text,
  has_reflection_notify integer not null default 0,
  small_steps_value real,
  small_steps_unit text,
  reward_key text,
  habit_hook_text text,
  habit_hook_remind_before_seconds integer,
  visual_motivation_id integer,
  motivation_text text
) strict;
create index habits_of_account on habits (user_id);

create table schedules (
  user_habit_id integer not null references habits on delete cascade,
  from_day integer not null,
  repeat_days text,
  primary key (user_habit_id, from_day)
) strict, without rowid;

create table slots (
  id integer primary key autoincrement,
  user_habit_id integer not null references habits on delete cascade,
  position integer not null,
  time text,
  reminder text,
  has_notify integer not null,
  added_day integer not null,
  removed_day integer
) strict;
create index slots_of_habit on slots (user_habit_id);

create table jobs (
  id integer primary key autoincrement,
  user_habit_id integer not null references habits on delete cascade,
  habit_job_id integer not null
) strict;
create index jobs_of_habit on jobs (user_habit_id);

create table units (
  user_habit_id integer not null references habits on delete cascade,
  day integer not null,
  slot_id integer not null,
  job_id integer not null,
  is_done integer not null,
  second integer not null,
  primary key (user_habit_id, day, slot_id, job_id)
) strict, without rowid;

create table chapter_completions (
  user_habit_id integer not null references habits on delete cascade,
  chapter_id integer not null,
  date text not null,
  primary key (user_habit_id, chapter_id)
) strict, without rowid;

create table module_completions (
  user_habit_id integer not null references habits on delete cascade,
  module_id integer not null,
  date text not null,
  primary key (user_habit_id, module_id)
) strict, without rowid;

create table forms (
  user_habit_id integer not null references habits on delete cascade,
  chapter_id integer not null,
  page_id integer not null,
  content text not null,
  primary key (user_habit_id, chapter_id, page_id)
) strict, without rowid;

create table journal (
  id integer primary key autoincrement,
  user_id integer not null references accounts on delete cascade,
  type text not null,
  date text not null,
  user_habit_id integer references habits on delete cascade,
  content text not null
) strict;
create index journal_by_date on journal (user_id, date, id);
create index journal_of_habit on journal (user_habit_id, date, id);

create table likes (
  user_id integer not null references accounts on delete cascade,
  insight_id integer not null,
  primary key (user_id, insight_id)
) strict, without rowid;
create index likes_of_insight on likes (insight_id);

create table bookmarks (
  id integer primary key autoincrement,
  user_id integer not null references accounts on delete cascade,
  type text not null,
  insight_id integer not null,
  unique (user_id, insight_id)
) strict;

create table settings (
  key text primary key,
  value text not null
) strict, without rowid;
`

/**
 * An index that finds the active days of a person without reading every unit, and the table `runs`, which stores the
 * streaks of the far past. Triggers delete a run when one of its days changes.
 */
const RUNS = `
alter table units add column user_id integer not null default 0;
update units set user_id = (select user_id from habits where id = user_habit_id);
create index done_days on units (user_id, day) where is_done;

create table runs (
  user_habit_id integer primary key references habits on delete cascade,
  day integer not null,
  current integer not null,
  longest integer not null,
  milestone integer not null,
  milestone_day integer
) strict;

create trigger unit_added after insert on units begin
  delete from runs where user_habit_id = new.user_habit_id and day >= new.day;
end;
create trigger unit_changed after update of is_done on units begin
  delete from runs where user_habit_id = new.user_habit_id and day >= new.day;
end;
create trigger unit_removed after delete on units begin
  delete from runs where user_habit_id = old.user_habit_id and day >= old.day;
end;
create trigger schedule_added after insert on schedules begin
  delete from runs where user_habit_id = new.user_habit_id and day >= new.from_day;
end;
create trigger schedule_removed after delete on schedules begin
  delete from runs where user_habit_id = old.user_habit_id and day >= old.from_day;
end;
create trigger slot_added after insert on slots begin
  delete from runs where user_habit_id = new.user_habit_id and day >= new.added_day;
end;
create trigger slot_removed after update of removed_day on slots begin
  delete from runs where user_habit_id = new.user_habit_id and day >= new.removed_day;
end;
`

/** Numbers the tokens of each device, so that the oldest can be deleted. */
const TOKEN_NUMBERS = 'alter table tokens add column number integer not null default 0'

/** Each step upgrades the database from one version to the next. Never change a step that has been released. */
export const STEPS = [FIRST, RUNS, TOKEN_NUMBERS]
