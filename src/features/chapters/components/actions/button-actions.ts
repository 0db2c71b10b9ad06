import type { RefObject } from 'react'
import type { AppDispatch, AppThunk } from '@/app/store/state'
import { ROUTES, type RouteName } from '@/core/navigation/routes'
import { t } from '@/core/texts'
import { setFinishLongTapTutorial, setVisibleTrackHabitTutorialAC } from '@/features/coach/state/slice'
import { ACTIONS_BUTTONS, type ActionButton } from '@/features/courses/state/button-constants'
import { getContentByPageId } from '@/features/courses/state/drafts'
import { setChapterDraft } from '@/features/courses/state/slice'
import type { BonusArticle, BonusQuiz, CoursePage, PageButton } from '@/features/courses/state/page-records'
import type { CourseChapter, PageDraftContent } from '@/features/courses/state/records'
import { share } from '@/features/discover/components/share'
import { DAY_SUBJECT, transformReflectionForCreate } from '@/features/journal/state/drafts'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import { FIRST_SESSION_FLOW_STEPS } from '@/features/onboarding/state/first-session-steps'
import type { MotivationPicsHandle } from '@/features/statistics/components/motivation/VisualMotivationPicsModalComponent'
import { openLink } from '@/platform/links/links'
import type { NavigateWithPromise } from '@/ui/screens/use-returned-result'
import { getFormTextForMotivation } from '../../state/answers'
import { editHabit, openHabitStats, openJourney, setHabitReminder, type HabitContext } from './leave-for-habit'

/** What a page hands over when it is finished. */
export type PageResult = { draft?: PageDraftContent; article?: BonusArticle; quiz?: BonusQuiz }

/** Where the button is: on a page of a chapter, or in a story, which has neither chapter nor page. */
type ButtonActionContext = HabitContext & {
  chapter?: CourseChapter
  page?: CoursePage
  navigateWithPromise: NavigateWithPromise
  /** The sheet to choose a motivation picture. What follows the choice is up to the screen of the button. */
  refVisualization: RefObject<MotivationPicsHandle | null>
}

/**
 * "Go on" with this result, or nothing for "stay". `animate` is false if the person comes back from elsewhere, where the
 * next page should be there at once.
 */
type Outcome = { animate: boolean; result: PageResult } | void

type Press = { button?: PageButton | null; context: ButtonActionContext; result: PageResult; dispatch: AppDispatch }

const goOn = ({ result }: Press): Outcome => ({ animate: true, result })

/** Opens a screen, and goes on if the person finishes it. */
async function goOnAfter(routeName: RouteName, params: object, { context, result }: Press): Promise<Outcome> {
  if (await context.navigateWithPromise(routeName, params)) return { animate: false, result }
}

const ACTIONS: Record<ActionButton, (press: Press) => Outcome | Promise<Outcome>> = {
  next: goOn,

  async share(press) {
    const { file } = (press.context.page?.content ?? {}) as { file?: string }
    await share('BONUSES', { url: file })
    return goOn(press)
  },

  add_reflection(press) {
    const { route, userHabit } = press.context
    const finishedRoutes = [route.name]
    switch (press.button?.reflection_type) {
      case 'habit': {
        const data = transformReflectionForCreate(userHabit)
        return goOnAfter(ROUTES.REFLECTION_SETTINGS_HABIT, { from: route.name, finishedRoutes, data }, press)
      }
      case 'daily': {
        const data = transformReflectionForCreate(DAY_SUBJECT)
        return goOnAfter(ROUTES.REFLECTION_SETTINGS_DAY, { finishedRoutes, data }, press)
      }
      default:
        return goOn(press)
    }
  },

  open_reflections_list: press => goOnAfter(ROUTES.REFLECTION_LIST, {}, press),

  async open_text_input({ button, context, result, dispatch }) {
    const { route, userHabit, page, navigateWithPromise } = context
    const userHabitId = userHabit.id
    // What was typed before but couldn't be saved, or was interrupted by the end of the app.
    const typed = dispatch(getContentByPageId({ userHabitId, pageId: page?.id ?? -1 }))
    const keep = (text?: string) =>
      page?.id && dispatch(setChapterDraft({ userHabitId, idPage: page.id, content: { text }, isUnsent: true }))
    const words = { title: button?.input_title, hint: button?.input_hint, value: typed?.text }
    const answer = await navigateWithPromise(ROUTES.TEXT_INPUT, { from: route.name, ...words, onTyped: keep })
    if (!answer) keep(typed?.text)
    else return { animate: false, result: { ...result, draft: { ...result.draft, text: answer.value } } }
  },

  add_motivation(press) {
    const { userHabit, route, chapter, refVisualization } = press.context
    const answer = press.dispatch(getFormTextForMotivation(userHabit.id, chapter))
    const text =
      answer || !userHabit.motivation_text
        ? t('CHAPTER.MOTIVATION.FOR_PHOTO', { text: answer ?? '' })
        : userHabit.motivation_text
    if (!refVisualization.current) return goOn(press)
    refVisualization.current.showModal(text, userHabit.visual_motivation_id ?? null, userHabit.id, route.name)
  },

  // Goes on even if the link can't be opened.
  async visit_community(press) {
    await openLink(press.button?.community_url ?? '')
    return goOn(press)
  },

  open_bonus_article(press) {
    const { route, userHabit } = press.context
    const { habit_id, is_custom } = userHabit
    const params = { route: route.name, article: press.result.article, userHabit: { habit_id, is_custom } }
    return goOnAfter(ROUTES.CHAPTER_ARTICLE, params, { ...press, result: {} })
  },

  open_bonus_quiz(press) {
    const { route, userHabit, module } = press.context
    const course = { courseId: userHabit.base_course_id, courseVersion: module?.version }
    const params = { route: route.name, quiz: press.result.quiz, ...course }
    return goOnAfter(ROUTES.CHAPTER_QUIZ, params, { ...press, result: {} })
  },

  open_journey: ({ context, dispatch }) => dispatch(openJourney(context)),
  open_habit_stats: ({ context }) => openHabitStats(context),
  edit_habit: ({ context, dispatch }) => dispatch(editHabit(context)),
  habit_reminder: ({ context, dispatch }) => dispatch(setHabitReminder(context)),

  longtap_tutorial(press) {
    press.dispatch(setFinishLongTapTutorial(false))
    return goOn(press)
  },

  tracking_tutorial(press) {
    press.dispatch(setVisibleTrackHabitTutorialAC(false))
    return goOn(press)
  },

  // Outside the guided first session the chapter just goes on.
  complete_first_session_setup(press) {
    if (!firstSessionFlowManager.finishCurrStep(FIRST_SESSION_FLOW_STEPS.SETUP)) return goOn(press)
  },
}

/** Runs the action of a page's button. Resolves to whether the chapter or the story goes on. */
export const buttonActionHandler =
  (
    button: PageButton | null | undefined,
    context: ButtonActionContext,
    result: PageResult = {},
  ): AppThunk<Promise<Outcome>> =>
  async dispatch => {
    const run = ACTIONS[button?.action ?? ACTIONS_BUTTONS.NEXT] ?? goOn
    return run({ button, context, result, dispatch })
  }
