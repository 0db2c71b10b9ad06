import type { CoachMessage } from '../state/records'
import type { CoachBanner } from './use-get-banner'

type Options = {
  /** For the small card, which has less room for words. */
  isMultiline?: boolean
}

type Answer = { message: CoachMessage | null; banner: CoachBanner | null; hasMessage: boolean }

const SILENCE: Answer = { message: null, banner: null, hasMessage: false }

// PROVISIONAL: the coach has nothing to say yet.
export const useGetCoachMessage = (_userHabitId: number | string, _options?: Options): Answer => SILENCE
