/*
 * Takes stored records along the path of an app start: startWith puts them on the device, restores
 * them into a new store and dispatches the migration, and the tests look at the resulting state.
 * The first tests use small records and vary the version and the session number. The last one
 * opens a folder of stored files and lists the fields that got lost.
 */
import fs from 'node:fs'
import path from 'node:path'
import { isDeepStrictEqual } from 'node:util'
import { sessionInfo } from '@/core/analytics/session-info'
import { createPersistence } from '@/core/store/persistence'
import { storage } from '@/platform/storage/storage'
import { migrationAction } from './migrations'
import { persistedSlices } from './slices'
import { createStore } from './store'

/** A start on a device that holds these records. */
async function startWith(kept: Record<string, object>, sessionNumber: number | null = 3) {
  sessionInfo.number = sessionNumber
  // The starts in this file share one storage, so records of the former start would otherwise mix
  // with these.
  await storage.removeMany(persistedSlices.map(({ storageKey }) => storageKey))
  await storage.setMany(Object.fromEntries(Object.entries(kept).map(([key, value]) => [key, JSON.stringify(value)])))
  const store = createStore()
  const payload = await createPersistence(storage, persistedSlices).restore(store.getState() as never)
  // The restored state replaces the whole store, so it has to come first: dispatched after the
  // migration, it would undo the upgrade.
  store.dispatch({ type: 'ROOT/RESTORE', payload })
  store.dispatch(migrationAction())
  return store.getState()
}

const OLD = {
  app: { isFirstSession: false },
  user: { id: 7, backToCourseReminderTime: '09:30', hasBackToCourseNotify: true, is_guest_user: true, name: 'Ann' },
  courses: { habitsCourseProgress: { 7: { lastPageIndex: 4, didReadInstruction: true }, 8: null } },
  TOOLTIPS: { isHiddenTipForBookmark: true, shownTodayTooltip: true },
}

it('brings the records of the first versions to the present form', async () => {
  const { user, courses, tooltips, auth, habits, settings, ...others } = await startWith(OLD)
  expect(user).toMatchObject({
    name: 'Ann',
    back_to_course_reminder_time: '09:30',
    has_back_to_course_notify: true,
    daily_reflection_reminder_time: '20:00',
  })
  expect(user).not.toHaveProperty('backToCourseReminderTime')
  // Step 0 renames the record; step 2 then drops `lastPageIndex`, adds an empty `lastPagesIds` and
  // leaves out entry 8, because null is no record.
  expect(courses.habitsCourseInfo).toEqual({ 7: { didReadInstruction: true, lastPagesIds: {} } })
  expect(tooltips).toMatchObject({ finishBookmarkTooltip: true })
  expect(tooltips).not.toHaveProperty('shownTodayTooltip')
  expect([auth.secureYourDataShown, habits.lastOpenSelectHabits, settings.userMuteVideo]).toEqual([
    false,
    '2021-11-26 00:00:00',
    true,
  ])
  expect(others['firstSession[FLOW]']).toMatchObject({ isStarted: true, isFinished: true })
  expect(others.app.isFirstLoad).toBe(false)
})

it('runs only the steps that are still open, and none on a new installation', async () => {
  // Version 5 leaves steps 5 to 8 open. The reminder step has index 1, so '09:30' under its old
  // name is not taken over, while step 7 still finishes the first session.
  const late = await startWith({ ...OLD, version: { store: 5 } })
  expect(late.user.back_to_course_reminder_time).toBe('10:00')
  expect(late['firstSession[FLOW]'].isFinished).toBe(true)

  // The next start may be one of the newer version again.
  expect((await startWith({ ...OLD, version: { store: 99 } })).version.store).toBe(99)

  // What is stored from now on has the present form.
  const { user } = await startWith({ ...OLD, version: late.version })
  expect(user.back_to_course_reminder_time).toBe('10:00')

  // The second start follows one that was closed before the version was stored.
  for (const sessionNumber of [0, 1]) {
    // Session 0 counts as new at once, session 1 because there is neither a user nor a completed
    // onboarding. Both get the current version without running a step.
    const fresh = await startWith({}, sessionNumber)
    expect(fresh.version).toEqual(late.version)
    expect(fresh['firstSession[FLOW]'].isFinished).toBe(false)
  }
})

const STORED = path.resolve(__dirname, '../../../testing/stored')
type Slices = Record<string, Record<string, unknown> | undefined>

/** Fields of earlier versions that nobody needs any more, such as "habits.withAnimation". */
const NOT_NEEDED: string[] = []

it.each(fs.readdirSync(STORED))('opens all that %s has left on a phone; what is lost needs a step', async file => {
  const stored = JSON.parse(fs.readFileSync(path.join(STORED, file), 'utf8')) as Record<string, object>
  const opened = (await startWith(stored)) as unknown as Slices
  const initial = createStore().getState() as unknown as Slices
  // A field of the initial state counts as lost if it equals its initial value, so the stored
  // files must hold values other than the defaults. A field unknown to the initial state counts as
  // lost while it is still there, since no step has removed it.
  const lost = Object.entries(stored).flatMap(([storageKey, fields]) => {
    const { stateKey = '' } = persistedSlices.find(slice => slice.storageKey === storageKey) ?? {}
    const [now, before] = [opened[stateKey], initial[stateKey]]
    // A step takes over a field that has another name today, and removes the old one.
    const isLost = (name: string) =>
      !now || !before || (name in before ? isDeepStrictEqual(now[name], before[name]) : name in now)
    return Object.keys(fields)
      .filter(isLost)
      .map(name => `${storageKey}.${name}`)
  })
  expect(lost.filter(field => !NOT_NEEDED.includes(field))).toEqual([])
})
