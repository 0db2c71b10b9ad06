/**
 * Super stories are generated from templates, one for each user habit. Their ids are calculated from the habit's id.
 */
const FIRST_ID = 1_000_000

// The app chooses one of six banner pictures by the sum of this id and the habit's id. With steps of 10 it uses all
// six.
const STEP = 10

export function superStoryIdOf(habitId: number) {
  return FIRST_ID + STEP * habitId
}

export function habitIdOfSuperStory(id: number) {
  return id > FIRST_ID && id % STEP === 0 ? (id - FIRST_ID) / STEP : undefined
}
