/** Super stories are made from templates, one for each habit of each person. Their ids tell the habit. */
const FIRST_ID = 1_000_000

// With steps of 10 the ids end up on all six banner pictures of the app.
const STEP = 10

export function superStoryIdOf(habitId: number) {
  return FIRST_ID + STEP * habitId
}

export function habitIdOfSuperStory(id: number) {
  return id > FIRST_ID && id % STEP === 0 ? (id - FIRST_ID) / STEP : undefined
}
