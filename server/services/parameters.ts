/*
 * Holds the table of remote parameters by type and checks a new value against it before it goes to
 * the app. The table is turned round once into KIND_OF, where toParameter looks up what a key
 * expects. Its result is always a plain string, number or boolean, since lists and records leave
 * as JSON texts.
 */
import { isRecord } from '../data/accounts.ts'
import { badRequest } from '../requests/http-error.ts'

type Kind = 'boolean' | 'number' | 'text' | 'list' | 'record'

/** All remote parameters by type. Lists and records are sent as JSON texts. */
const KEYS: Record<Kind, string[]> = {
  boolean: [
    ...['skipOnbQuestions', 'skipOnbMeans', 'openDescriptionPlan', 'showChangeHabitPhrase', 'backdatingTrackingLock'],
    ...['enabledSuperstoryBanner', 'remotePush', 'showCustomRateUsDialogAndroid', 'isShowTodayRateUs'],
    ...['isTurnOnDevMenu', 'hasManualFeed'],
  ],
  number: [
    ...['magicDurationLoad', 'secondHabitOrRoutineId', 'habitHookMessageTimeoutHideMinutes', 'breakModuleNumber'],
    ...['habitBaseCourseId', 'habitBaseCourseVersion', 'habitBaseCountRequiredShortChapter'],
    ...['routineBaseCourseId', 'routineBaseCourseVersion', 'routineBaseCountRequiredShortChapter'],
    ...['planningAheadOfNotifications', 'openModalSessionPeriod', 'firstHabitsCompletions'],
  ],
  text: [
    ...['personalInfoPlace', 'welcomeListType', 'styleSelectHabitType', 'habitHookReminderTime'],
    ...['authPlaceInOnboarding', 'onboardingRateUsIOS'],
  ],
  list: ['onboardingHiddenScreens', 'firstSessionFlow', 'habitsWithDailyReflection'],
  record: [
    ...['firstHabitOrRoutineId', 'habitCourseId', 'habitCourseVersion', 'routineCourseId', 'routineCourseVersion'],
    ...['remotePushConfig', 'rateCoreFeaturesTriggers', 'featureEstimationTriggers', 'surveyConfig'],
    'publisherSpecificParams',
  ],
}

export const KIND_OF = Object.fromEntries(
  (Object.entries(KEYS) as [Kind, string[]][]).flatMap(([kind, keys]) => keys.map(key => [key, kind])),
) as Record<string, Kind | undefined>

/** Returns the value as it is sent to the app. Throws an error with an explanation if its type is wrong. */
export function toParameter(key: string, value: unknown) {
  const kind = KIND_OF[key]
  if (!kind) throw badRequest(`There is no parameter "${key}".`)
  // Only text needs a translation, because typeof calls it "string". No value has the typeof
  // "list" or "record", so these two go on to the check of their content.
  if (kind === 'text' ? typeof value === 'string' : typeof value === kind) return value as string | number | boolean
  const content = typeof value === 'string' ? parse(value) : value
  // A boolean or number that gets this far has the wrong type and fits nothing: "5" is refused for
  // a number, although it parses to 5.
  const fits = kind === 'list' ? Array.isArray(content) : kind === 'record' && isRecord(content)
  if (!fits) throw badRequest(`"${key}" must be a ${kind}.`)
  // A string has parsed by now and goes out unchanged, so "[]" stays "[]", while the object {
  // version: 1 } becomes {"version":1}.
  return typeof value === 'string' ? value : JSON.stringify(value)
}

function parse(json: string): unknown {
  try {
    return JSON.parse(json)
  } catch {
    // Broken JSON counts as a value that does not fit, so the caller can name the parameter in its
    // error.
    return undefined
  }
}
