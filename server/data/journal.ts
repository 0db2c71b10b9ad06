import type { Database } from './database.ts'

interface Diary {
  diary_id: number | null
  mood: number | null
  missed_habit: boolean
  reflection_name: string
  life_spheres: ({ id: number } | { title: string })[]
  general_answer: string
  diary_answer: string
}

interface Answer {
  insight_id: number
  answer: string
}

interface Contents {
  diary: Diary
  insight_answer: Answer
}

type EntryType = keyof Contents

/** Diary entries and answers share a table, and so their ids and their order. */
export type Entry<Type extends EntryType = EntryType> = {
  [Each in Type]: { id: number; type: Each; date: string; user_habit_id: number | null; content: Contents[Each] }
}[Type]

type EntryRow = Omit<Entry, 'content'> & { content: string }

export function addEntry<Type extends EntryType>(database: Database, userId: number, entry: Omit<Entry<Type>, 'id'>) {
  return database.insert`
    insert into journal (user_id, type, date, user_habit_id, content)
    values (${userId}, ${entry.type}, ${entry.date}, ${entry.user_habit_id}, ${JSON.stringify(entry.content)})`
}

export function findEntry<Type extends EntryType>(database: Database, userId: number, type: Type, id: number) {
  const row = database.get<EntryRow>`
    select id, type, date, user_habit_id, content from journal
    where id = ${id} and user_id = ${userId} and type = ${type}`
  return row && ({ ...row, content: JSON.parse(row.content) } as Entry<Type>)
}

export function changeEntry(database: Database, { id, date, user_habit_id, content }: Entry) {
  database.run`
    update journal set date = ${date}, user_habit_id = ${user_habit_id}, content = ${JSON.stringify(content)}
    where id = ${id}`
}

export function deleteEntry(database: Database, userId: number, type: EntryType, id: number) {
  return database.run`delete from journal where id = ${id} and user_id = ${userId} and type = ${type}` > 0
}

export function deleteAllEntries(database: Database, userId: number, type: EntryType) {
  database.run`delete from journal where user_id = ${userId} and type = ${type}`
}

export function countEntries(database: Database, userId: number) {
  return database.get<{ count: number }>`select count(*) as count from journal where user_id = ${userId}`!.count
}

export function countEntriesOfHabit(database: Database, habitId: number) {
  return database.get<{ count: number }>`select count(*) as count from journal where user_habit_id = ${habitId}`!.count
}

type EntryFilter = 'all' | 'instant' | 'daily' | 'habit' | 'deleted_habit'

/** From the oldest to the newest. */
export function listEntries(database: Database, userId: number, filter: EntryFilter, habitId?: number) {
  return database.all<{ id: number; type: EntryType }>`
    select id, type from journal where user_id = ${userId} and case ${filter}
      when 'all' then true
      when 'instant' then type = 'insight_answer'
      when 'daily' then type = 'diary' and user_habit_id is null
      when 'habit' then user_habit_id = ${habitId}
      when 'deleted_habit' then
        user_habit_id in (select id from habits where user_id = ${userId} and deleted_at is not null)
    end order by date, id`
}
