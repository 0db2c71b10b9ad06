import { isNumber, isText, listOf, mapOf, orNull, recordOf } from '@/core/store/shapes'

/** The required fields of habits, whether they come from the server or the device's storage. */
export const userHabit = recordOf({
  id: isNumber,
  creation_datetime: isText,
  times: listOf(recordOf({ id: isNumber })),
  users_jobs: orNull(listOf(recordOf({ id: isNumber }))),
  repeat_days: orNull(listOf(isText)),
  places: orNull(listOf(isText)),
})

export const catalogueHabits = listOf(
  recordOf({ id: isNumber, name: isText, jobs: orNull(listOf(recordOf({ id: isNumber }))) }),
)

export const dailyHabits = mapOf(mapOf(recordOf({ times: listOf(recordOf({ id: isNumber })) })))
