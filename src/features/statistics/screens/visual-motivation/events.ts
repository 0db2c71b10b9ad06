/*
 * Builds the functions that report what the person does on the motivation screen, with the picture
 * and habit already filled in. Only hintRead and savedToPhone choose between statistics and course
 * by the route to return to; the other events have a fixed area.
 */
import { trackEventCourse } from '@/core/analytics/area-events'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import type { VisualMotivationParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import type { UserHabit } from '@/features/habits/state/records'

const { motivation: ofStats } = AE.STATS
const { motivation: ofCourse } = AE.COURSE

/** The events belong to the statistics if the screen was opened there, otherwise to the course. */
export function createEvents(params: VisualMotivationParams, habit: UserHabit | null) {
  const { selectedPicId: photo_id, courseVersion: course_version, finishRoute } = params
  const isFromStats = finishRoute === ROUTES.HABIT_STATISTICS
  // Without a habit, habit_id and custom are undefined, and the event is still sent.
  const ofHabit = { habit_id: habit?.habit_id, custom: habit?.is_custom, photo_id }
  // For hintRead, the statistics get edit_save with the course version, and the course gets save
  // with the habit's data.
  const track = (stats: string, course: string) =>
    isFromStats ? trackEvent(AC.STATS, stats, { photo_id, course_version }) : trackEventCourse(course, ofHabit)
  return {
    menuOpened: () => trackEvent(AC.STATS, ofStats.menu),
    editOpened: () => trackEvent(AC.STATS, ofStats.edit_open),
    textOpened: () => trackEventCourse(ofCourse.text_edit, ofHabit),
    hintRead: () => track(ofStats.edit_save, ofCourse.save),
    savedToPhone: () => track(ofStats.to_phone_save, ofCourse.to_phone_save),
    finishedWithoutPhone: () => trackEventCourse(ofCourse.to_phone_skip, ofHabit),
  }
}
