import type { AppThunk } from '@/app/store/state'
import { trackEventToday } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { parseDate, today } from '@/core/dates/date'
import { getSurveyConfig } from '@/core/remote-config/selectors'
import { feedbackStorage } from './survey-marks'

const DAY_MS = 86_400_000

/** Why the survey is due: a number of sessions or of days has passed. */
export type SurveyReason = 'session' | 'day'

/** Decides whether this session shows the survey. Call it once per session, because it counts sessions. */
export const decideOnSurvey = (): AppThunk<Promise<SurveyReason | null>> => async (_dispatch, getState) => {
  const { version, session, day } = getSurveyConfig(getState())
  const marks = await feedbackStorage.getData()

  if (version && version > (marks?.version ?? 0)) {
    feedbackStorage.setVersion(version)
    feedbackStorage.setSession(1)
    feedbackStorage.setVersionDate(today())
    feedbackStorage.setDayShown(false)
    return day === 1 ? 'day' : session === 1 ? 'session' : null
  }
  if (!marks) return null
  if (day && !marks.dayShown && marks.versionDate && daysSince(marks.versionDate) > day) return 'day'
  return session !== 0 && marks.session === session ? 'session' : null
}

/** Call it once the person sees the survey. It comes only once because of the number of days. */
export function countSurvey(reason: SurveyReason | null) {
  trackEventToday(AE.TODAY.poll.open)
  if (reason === 'day') feedbackStorage.setDayShown(true)
}

const daysSince = (date: string) => (Date.now() - parseDate(date).getTime()) / DAY_MS

/** The configured link may lack the scheme. Schemes other than http(s) become invalid. */
export const toSurveyAddress = (link: string) => (/^https?:\/\//i.test(link) ? link : `https://${link}`)
