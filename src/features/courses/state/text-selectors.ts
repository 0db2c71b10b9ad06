/*
 * Selects the course texts and answers that depend on the habit and the user. Names are inserted
 * into the current module through parameters cached per habit, and the answer for a page comes
 * either from prefilled content or from the stored draft. The drafts of a habit also feed the
 * combined text of the selector pages. The selectors are memoised, so they rely on their inputs
 * keeping the same reference while nothing changes.
 */
import { createSelector } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { EMPTY_OBJ } from '@/core/store/empty'
import { createSelectorByKey } from '@/core/store/selector-by-key'
import { t } from '@/core/texts'
import { prepareSelectorAnswer } from '@/core/texts/text-helpers'
import { selectUserNameWithoutDefault } from '@/features/account/state/user-slice'
import { getUserHabitId } from '@/features/habits/state/getters'
import { selectUserHabitName, selectUserHabit } from '@/features/habits/state/selectors'
import type { TypeChapter } from './constants'
import { fillModule } from './fill-module'
import type { CoursePage } from './page-records'
import { toLowerCaseWords } from './placeholders'
import { selectCurrentModuleData, selectCurrentModuleId, type InCourse } from './position-selectors'
import { prefill } from './prefilled-drafts'
import type { PageDraft } from './records'
import { getHabitProgress, type OfUserHabit } from './slice'

/**
 * The capitalised form changes just the first character: "drink Water" becomes "Drink Water", and
 * an empty name stays empty.
 */
const selectParamsForSprintf = createSelectorByKey(
  getUserHabitId,
  selectUserHabitName,
  selectUserNameWithoutDefault,
  (habitName, userName) => ({
    habit_name: toLowerCaseWords(habitName),
    habit_name_capitalize: habitName.charAt(0).toUpperCase() + habitName.slice(1),
    // Avoids a greeting without a name, such as "Dear ,".
    user_name: userName || t<string>('CHAPTER.NAMELESS'),
  }),
)

/** The current module with the names of the habit and the user inserted into its texts. */
export const selectCurrentModuleDataWithSprintf = createSelectorByKey(
  (state: AppState, of: InCourse) => `${getUserHabitId(state, of)}/${selectCurrentModuleId(state, of)}`,
  selectCurrentModuleData,
  selectParamsForSprintf as (state: AppState, of: InCourse) => ReturnType<typeof selectParamsForSprintf>,
  (module, params) => module && fillModule(module, params),
)

/**
 * Falls back to the shared `EMPTY_OBJ` rather than a new `{}`, because a new object on each call
 * would make `selectSelectorResult` recompute each time for a habit without course info.
 */
export const getChapterDraft = (state: AppState, of: OfUserHabit): Record<number, PageDraft> =>
  getHabitProgress(state, of)?.chapterDraft ?? EMPTY_OBJ

type OfPage = OfUserHabit & { pageId?: number | null }

/**
 * A missing page id is looked up as -1, the same substitute `selectPageDraft` uses for a page
 * without an id. Where no draft is stored the result is null, not undefined.
 */
export const getPageDraft = (state: AppState, of: OfPage): PageDraft | null =>
  getChapterDraft(state, of)[of.pageId ?? -1] ?? null

/**
 * `selectPageDraft` needs this type together with `OfPage`: prefilled content is worked out from
 * `page`, while the stored draft is found by `pageId`, so both have to mean the same page.
 */
type OfShownPage = OfUserHabit & { page: CoursePage; chapterType?: TypeChapter }

/** The initial answer of a settings or reminder page. */
const selectPageDraftContent = createSelector(
  [
    (_: AppState, { page }: OfShownPage) => page,
    (_: AppState, { chapterType }: OfShownPage) => chapterType,
    selectUserHabit,
    (state: AppState) => state.user,
  ],
  prefill,
)

/** The habit's current setting has priority over an earlier answer on the page. */
export const selectPageDraft = createSelector(
  [(_: AppState, { page }: OfShownPage & OfPage) => page.id ?? -1, selectPageDraftContent, getPageDraft],
  (idPage, content, draft): PageDraft | null => (content ? { idPage, content } : draft),
)

/** The answers of a chapter's selector pages as one text. */
export const selectSelectorResult = createSelector([getChapterDraft], drafts =>
  Object.values(drafts)
    .filter(({ content }) => content?.isSelectorAnswer && content.use_for_result)
    .map(({ content }) => `${(content.title ?? '').trim()} ${prepareSelectorAnswer(content.text ?? '')}. `)
    .join(''),
)
