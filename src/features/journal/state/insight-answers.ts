/*
 * Turns a question from Discover into the view of its answer, and saves such answers on the
 * server. The view exists before anything is saved: it supplies the fields of the request and is
 * then shown as the preview. A successful save also updates the store, while a refused one leaves
 * it as it was.
 */
import type { AppThunk } from '@/app/store/state'
import type { InsightItem } from '@/features/discover/state/records'
import { REFLECTION_CATEGORIES } from './constants'
import { insightAnswersApi } from './requests'
import { updateUserPropertyReflection } from './saving'
import { setIdAnsweredReflectionQuestion } from './slice'

/** An answer to a question from Discover. */
export type ReflectionInsightView = {
  /** -1 for both ids until it is saved. */
  id: number
  reflection_id: number
  insight_id: number
  category: typeof REFLECTION_CATEGORIES.INSIGHT_ANSWER
  date: Date
  question: string
  title?: string
  answer: string
  preview?: string
  /**
   * Not set by the conversion below; `answerQuestion` adds it.
   */
  user_habit_id?: number
  habit_id?: number
  habit_category_id?: number
}

export type AskedQuestion = Pick<
  InsightItem,
  'insight_id' | 'question' | 'title' | 'preview' | 'habit_id' | 'habit_category_id'
>

export const transformReflectionInsightQuestionForView = (
  { insight_id, question = '', title, preview, habit_id, habit_category_id }: AskedQuestion,
  answer?: string,
): ReflectionInsightView => ({
  id: -1,
  reflection_id: -1,
  insight_id: Number(insight_id),
  category: REFLECTION_CATEGORIES.INSIGHT_ANSWER,
  date: new Date(),
  question,
  title,
  answer: answer ?? '',
  preview,
  habit_id: habit_id ?? undefined,
  habit_category_id: habit_category_id ?? undefined,
})

/** Saves an answer. If it belongs to a catalogue habit, the question isn't asked again. */
export const addReflectionInsightToUser =
  (
    insight_id: number,
    date: string,
    answer: string,
    user_habit_id?: number,
    habit_id?: number,
  ): AppThunk<Promise<unknown>> =>
  async dispatch => {
    // A falsy result is handed to the caller, and `answerQuestion` then keeps the text field open.
    const isSaved = await insightAnswersApi.postAddToUserAPI({ insight_id, date, answer, user_habit_id })
    if (isSaved && habit_id) dispatch(setIdAnsweredReflectionQuestion({ habit_id, insight_id }))
    // Neither awaited nor allowed to reject, because the answer is already saved and a failure
    // here must not look like a failed save.
    if (isSaved) void dispatch(updateUserPropertyReflection()).catch(() => undefined)
    return isSaved
  }
