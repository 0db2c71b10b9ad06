import { isNumber, isText, listOf, mapOf, orNull, recordOf } from '@/core/store/shapes'

/** What the screens rely on in the records of habits, be they from the server or kept on the device. */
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
