/*
 * Maps the action named in a page's button to what happens next. `buttonActionHandler` picks an
 * entry of `actions`, which calls the owner at once, leaves the page, or opens a screen through
 * `navigateWithPromise` and waits. That wait ends when the owner's screen gets focus again, so
 * `listen` must be active before such an action runs. The opened screen reports back through the
 * `result` in the owner's route parameters. The hook at the end ties one controller to a
 * component.
 */
import { useEffect, useState } from 'react'
import { navigationService } from '@/core/navigation/navigation-service'
import type { ScreenResult } from '@/core/navigation/route-params'
import { ROUTES, type RouteName } from '@/core/navigation/routes'
import { t } from '@/core/texts'
import { setFinishLongTapTutorial, setVisibleTrackHabitTutorialAC } from '@/features/coach/state/slice'
import { ACTIONS_BUTTONS, type ActionButton } from '@/features/courses/state/button-constants'
import type { PageButton } from '@/features/courses/state/page-records'
import { share } from '@/features/discover/components/share'
import { firstSessionFlowManager } from '@/features/onboarding/state/first-session-flow-manager'
import { FIRST_SESSION_FLOW_STEPS } from '@/features/onboarding/state/first-session-steps'
import { openLink } from '@/platform/links/links'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import type { ActionOwner, ButtonActionContext, PageResult } from './action-types'
import { editHabit, openHabitStats, openJourney, setHabitReminder } from './leave-for-habit'

type Result = ScreenResult<{ value?: string }>
type Press = { button?: PageButton | null; context: ButtonActionContext; extra: PageResult }

/**
 * Returned when the opened screen left no result of its own, so callers can check `finished`
 * without testing for undefined.
 */
const NOT_FINISHED = { finished: false } as const

/**
 * Runs the action of a page's button and calls its owner when to continue. Only one screen can be open for a result at
 * a time.
 */
export class ActionHandlerController {
  /**
   * Ends the current wait, or null when nothing is awaited. There is a single slot: opening a
   * second screen during a wait would replace it, and the first promise would never settle.
   */
  private resolveAfterNavigate: (() => void) | null = null

  constructor(private readonly owner: ActionOwner) {}

  /** Listens to the owner's screen. Returns a function that stops it. */
  listen = () =>
    this.owner.addListener('focus', () => {
      // The waiting action resumes in a later microtask, so `handleFocus` runs before the result
      // is read.
      this.resolveAfterNavigate?.()
      this.owner.handleFocus?.()
    })

  /** Resolves to the result of the owner's callback, or to undefined if the person stays or has left. */
  buttonActionHandler = async (
    button: PageButton | null | undefined,
    context: ButtonActionContext,
    extra: PageResult = {},
  ): Promise<unknown> => {
    // A missing button, a button without an action and an action unknown to this table all behave
    // like `next`, so the person can always go on.
    const run = this.actions[button?.action ?? ACTIONS_BUTTONS.NEXT] ?? this.actions.next
    return run({ button, context, extra })
  }

  /** Opens a screen and resolves when the person returns. */
  navigateWithPromise = async (routeName: RouteName, params: object = {}): Promise<Result | typeof NOT_FINISHED> => {
    // Has to be read before navigating, since it is compared by identity afterwards. If the person
    // goes back without an answer, the parameters still hold this same object and it doesn't
    // count.
    const before = this.readResult()
    await new Promise<void>(resolve => {
      // Stored before navigating, so that no focus event can come too early to be noticed.
      this.resolveAfterNavigate = resolve
      navigationService.navigate<string>(routeName, { ...params })
    })
    this.resolveAfterNavigate = null
    const result = this.readResult()
    // The parameters may still contain the result of an earlier screen.
    const isOwn = result && result !== before && result.route === routeName
    // For `TEXT_INPUT`, a new finished result of that route is returned here. A new but unfinished
    // one is returned after the tracking call, and an old or foreign one becomes `NOT_FINISHED`.
    if (isOwn && result.finished) return result
    this.owner.trackEvent?.()
    return isOwn ? result : NOT_FINISHED
  }

  /**
   * Passes `false` as the first argument, where `next` passes `true`. An unfinished visit goes to
   * `cancelCallback`, which an owner may omit; then nothing happens.
   */
  defaultFinishNavigate = ({ finished }: { finished: boolean }, extra?: PageResult): unknown =>
    finished ? this.owner.callback(false, extra) : this.owner.cancelCallback?.()

  private readResult = () => (this.owner.getRouteParams() as { result?: Result } | undefined)?.result

  private openAndGoOn = async (routeName: RouteName, params: object, extra?: PageResult) =>
    this.defaultFinishNavigate(await this.navigateWithPromise(routeName, params), extra)

  /**
   * The `Record` type makes the compiler demand an entry for every `ActionButton`. What an entry
   * returns becomes the result of `buttonActionHandler`.
   */
  private readonly actions: Record<ActionButton, (press: Press) => unknown> = {
    next: ({ extra }) => this.owner.callback(true, extra),

    share: async ({ context, extra }) => {
      await share('BONUSES', { url: context.file, appLink: context.appLink })
      return this.owner.callback(true, extra)
    },

    add_reflection: ({ button, context, extra }) => {
      const { route, userHabit } = context
      const finishedRoutes = [route.name]
      if (button?.reflection_type === 'habit') {
        // The defaults turn undefined ids into null, so both keys carry a value in the parameters.
        const { id, habit_id = null, category_id = null, name, is_custom } = userHabit
        const data = { user_habit_id: id, habit_id, category_id, subtitle: name, is_custom: Boolean(is_custom) }
        return this.openAndGoOn(ROUTES.REFLECTION_SETTINGS_HABIT, { from: route.name, finishedRoutes, data }, extra)
      }
      // Only `habit` and `daily` have a settings screen; any other type, such as `routine`, just
      // continues.
      if (button?.reflection_type !== 'daily') return this.owner.callback(true, extra)
      const data = { subtitle: t('REFLECTION.REFL_DAY.MESSAGE') }
      return this.openAndGoOn(ROUTES.REFLECTION_SETTINGS_DAY, { finishedRoutes, data }, extra)
    },

    open_reflections_list: ({ extra }) => this.openAndGoOn(ROUTES.REFLECTION_LIST, {}, extra),

    open_text_input: async ({ button, context, extra }) => {
      const { route, typedText: value } = context
      const params = { from: route.name, title: button?.input_title, hint: button?.input_hint, value }
      const result = await this.navigateWithPromise(ROUTES.TEXT_INPUT, params)
      // Unlike `defaultFinishNavigate`, this doesn't call `cancelCallback`: the person simply
      // stays on the page.
      if (!result.finished) return undefined
      // The text is added last, so it replaces an earlier one while other draft fields survive: `{
      // id: 7 }` and `abc` give `{ id: 7, text: 'abc' }`.
      return this.owner.callback(false, { ...extra, draft: { ...extra.draft, text: (result as Result).value } })
    },

    add_motivation: ({ context, extra }) => {
      this.owner.trackEvent?.(ACTIONS_BUTTONS.ADD_MOTIVATION)
      const { userHabit, route, refVisualization } = context
      const answer = this.owner.getFormTextForMotivation?.()
      // A typed answer wins over the stored motivation. An empty answer falls back to the stored
      // text, and if that is missing too, the template is filled with an empty string.
      const text =
        answer || !userHabit.motivation_text
          ? t('CHAPTER.MOTIVATION.FOR_PHOTO', { text: answer ?? '' })
          : userHabit.motivation_text
      const chooser = refVisualization?.current
      // Without a mounted chooser there is nothing to show, so the page continues. Otherwise the
      // modal takes over and the owner isn't called from here.
      if (!chooser) return this.owner.callback(true, extra)
      chooser.showModal(text, userHabit.visual_motivation_id ?? null, userHabit.id, route.name)
    },

    // Continues even if the link can't be opened.
    visit_community: async ({ button, extra }) => {
      await openLink(button?.community_url ?? '')
      return this.owner.callback(false, extra)
    },

    // The article comes from `extra`, supplied by the caller of the handler, not from the button.
    open_bonus_article: ({ context, extra: { article } }) => {
      this.owner.trackEvent?.(ACTIONS_BUTTONS.OPEN_BONUS_ARTICLE, { article })
      const { route, userHabit } = context
      const { habit_id, is_custom } = userHabit
      return this.openAndGoOn(ROUTES.CHAPTER_ARTICLE, {
        route: route.name,
        article,
        userHabit: { habit_id, is_custom },
      })
    },

    open_bonus_quiz: ({ context: { route, coreEventParams }, extra: { quiz } }) => {
      const course = { courseId: coreEventParams?.course_id, courseVersion: coreEventParams?.course_version }
      return this.openAndGoOn(ROUTES.CHAPTER_QUIZ, { route: route.name, quiz, ...course })
    },

    // This action and the next three don't call the owner's callback here; the helpers get the
    // context and decide where to go.
    open_journey: ({ context }) => openJourney(context),
    open_habit_stats: ({ context }) => openHabitStats(context),
    edit_habit: ({ context }) => this.owner.dispatch(editHabit(context)),
    habit_reminder: ({ context }) => this.owner.dispatch(setHabitReminder(context)),

    // The flag is cleared before the owner continues, so whatever the callback opens already sees
    // the new state.
    longtap_tutorial: ({ extra }) => {
      this.owner.dispatch(setFinishLongTapTutorial(false))
      return this.owner.callback(true, extra)
    },

    tracking_tutorial: ({ extra }) => {
      this.owner.dispatch(setVisibleTrackHabitTutorialAC(false))
      return this.owner.callback(true, extra)
    },

    // Outside the guided session the chapter just continues.
    complete_first_session_setup: ({ extra }) =>
      firstSessionFlowManager.finishCurrStep(FIRST_SESSION_FLOW_STEPS.SETUP)
        ? undefined
        : this.owner.callback(true, extra),
  }
}

/** Creates a controller for a screen. It always calls the latest functions of `owner`. */
export function useActionHandlerController(owner: ActionOwner): ActionHandlerController {
  // The controller is created once and outlives many renders. Reading the owner through this
  // function at each call keeps it from using callbacks of the first render.
  const getOwner = useLatestCallback(() => owner)
  const [controller] = useState(
    () =>
      new ActionHandlerController({
        dispatch: owner.dispatch,
        addListener: (...args) => getOwner().addListener(...args),
        getRouteParams: () => getOwner().getRouteParams(),
        callback: (...args) => getOwner().callback(...args),
        // These wrappers always exist, so the controller's own check for an optional function
        // always passes. The real check is made here, and a missing function yields undefined.
        cancelCallback: () => getOwner().cancelCallback?.(),
        trackEvent: (...args) => getOwner().trackEvent?.(...args),
        getFormTextForMotivation: () => getOwner().getFormTextForMotivation?.(),
        handleFocus: () => getOwner().handleFocus?.(),
      }),
  )
  // Returns the function from `listen`, so the subscription ends on unmount.
  useEffect(() => controller.listen(), [controller])
  return controller
}
