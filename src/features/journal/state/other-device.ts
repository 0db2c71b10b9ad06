import type { AppThunk } from '@/app/store/state'
import { isEntry, type EntryId } from './reflection-lists'
import type { ReflectionRecord } from './records'
import { getPage } from './loading'
import { getReflections } from './slice'

type Texts = readonly (string | null | undefined)[]

const textsOf = ({ users_diary: diary, users_insight_answer: answer }: ReflectionRecord): Texts =>
  diary ? [diary.reflection_name, diary.general_answer, diary.diary_answer] : [answer.answer]

const isSame = (one: Texts, other: Texts) => one.every((text, index) => (text ?? '') === (other[index] ?? ''))

/**
 * Whether the text of an entry was changed on another device since it was opened here, so that saving would overwrite
 * it. `known` are the versions that this device has read or sent: a save may arrive although its response gets lost. If
 * the request fails, the entry counts as unchanged.
 */
export const wasChangedElsewhere =
  (wanted: EntryId, known: readonly Texts[]): AppThunk<Promise<boolean>> =>
  async (_dispatch, getState) => {
    const isWanted = (entry: ReflectionRecord) => isEntry(entry, wanted)
    for (const { type, user_habit_id = null, list = {} } of Object.values(getReflections(getState()))) {
      const page = Object.keys(list).find(number => list[Number(number)].some(isWanted))
      if (!type || page === undefined) continue
      const { data } = await getPage(type, user_habit_id, Number(page)).catch(() => ({ data: [] }))
      const entry = data.find(isWanted)
      return entry !== undefined && !known.some(texts => isSame(textsOf(entry), texts))
    }
    return false
  }
