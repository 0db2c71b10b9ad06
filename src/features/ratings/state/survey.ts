import type { AppThunk } from '@/app/store/state'
import { parseDate, today } from '@/core/dates/date'
import { getSurveyConfig } from '@/core/remote-config/selectors'
import { feedbackStorage } from './survey-marks'

const DAY_MS = 86_400_000

/** Decides whether this session shows the survey. Call it once per session, because it counts sessions. */
export const decideOnSurvey = (): AppThunk<Promise<boolean>> => async (_dispatch, getState) => {
  const { version, session, day } = getSurveyConfig(getState())
  const marks = await feedbackStorage.getData()

  if (version && version > (marks?.version ?? 0)) {
    feedbackStorage.setVersion(version)
    feedbackStorage.setSession(1)
    feedbackStorage.setVersionDate(today())
    feedbackStorage.setDayShown(day === 1)
    return session === 1 || day === 1
  }
  if (!marks) return false
  if (day && !marks.dayShown && marks.versionDate && daysSince(marks.versionDate) > day) {
    feedbackStorage.setDayShown(true)
    return true
  }
  return session !== 0 && marks.session === session
}

const daysSince = (date: string) => (Date.now() - parseDate(date).getTime()) / DAY_MS

/** The configured link may lack the scheme. Schemes other than http(s) become invalid. */
export const toSurveyAddress = (link: string) => (/^https?:\/\//i.test(link) ? link : `https://${link}`)
