import type { AppThunk } from '@/app/store/state'

type Options = {
  /** The route on which a rating is asked for. */
  from?: string | null
  /** Ask at once instead of now and then. */
  ignoreRules?: boolean
}

// PROVISIONAL: the rating dialog does not exist yet, so nobody is asked.
export const openRateUsModalAction =
  (_options: Options = {}): AppThunk<Promise<void>> =>
  async () => {}
