import type { AppThunk } from '@/app/store/state'
import type { RemovedReflection } from './reflection-lists'
import type { ReflectionRecord } from './records'
import { getPage } from './loading'
import { getReflections } from './slice'

const textsOf = ({ users_diary: diary, users_insight_answer: answer }: ReflectionRecord) =>
  diary ? [diary.reflection_name, diary.general_answer, diary.diary_answer] : [answer.answer]

/**
 * Whether the text of an entry was changed on another device since it was opened here, so that saving would overwrite
 * it. If the request fails, the entry counts as unchanged.
 */
export const wasChangedElsewhere =
  ({ category, id }: RemovedReflection, texts: readonly (string | null | undefined)[]): AppThunk<Promise<boolean>> =>
  async (_dispatch, getState) => {
    const isWanted = (entry: ReflectionRecord) =>
      entry.type === category && (entry.users_diary ?? entry.users_insight_answer).id === id
    for (const { type, user_habit_id = null, list = {} } of Object.values(getReflections(getState()))) {
      const page = Object.keys(list).find(number => list[Number(number)].some(isWanted))
      if (!type || page === undefined) continue
      const { data } = await getPage(type, user_habit_id, Number(page)).catch(() => ({ data: [] }))
      const entry = data.find(isWanted)
      return entry !== undefined && textsOf(entry).join('\n') !== texts.map(text => text ?? '').join('\n')
    }
    return false
  }
