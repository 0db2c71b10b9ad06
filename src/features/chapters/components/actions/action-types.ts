import type { RefObject } from 'react'
import type { AppDispatch } from '@/app/store/state'
import type { RouteName } from '@/core/navigation/routes'
import type { ActionButton } from '@/features/courses/state/button-constants'
import type { BonusArticle, BonusQuiz } from '@/features/courses/state/page-records'
import type { ModuleData, PageDraftContent } from '@/features/courses/state/records'
import type { UserHabitMerged } from '@/features/habits/state/records'
import type { MotivationPicsHandle } from '@/features/statistics/components/motivation/VisualMotivationPicsModalComponent'

/** The result of a page. */
export type PageResult = { draft?: PageDraftContent; article?: BonusArticle; quiz?: BonusQuiz }

/** What an action needs to know about the screen of its button. */
export type ButtonActionContext = {
  route: { name: RouteName; params?: { isModuleCompleted?: boolean } }
  userHabit: UserHabitMerged
  module?: Pick<ModuleData, 'module_number'>
  /** The text that was typed for this page before, to continue from. */
  typedText?: string
  /** The picture to share. */
  file?: string
  appLink?: string
  coreEventParams?: { course_id?: number; course_version?: number }
  /** The sheet to choose a motivation picture. It opens the picture's screen through the owner. */
  refVisualization?: RefObject<MotivationPicsHandle | null>
  /** The source for the events of the habit's settings. */
  source?: string
  finishOpenJourneyTutorial?: boolean
}

export type ActionOwner = {
  dispatch: AppDispatch
  /** Listens to events of the owner's screen. Returns the function to unsubscribe. */
  addListener: (event: 'focus', handler: () => void) => () => void
  getRouteParams: () => object | undefined
  /** Called when the action is finished. `animate` is true if the person hasn't left the owner's screen. */
  callback: (animate: boolean, extra?: PageResult) => unknown
  /** Called when the person returns without finishing. */
  cancelCallback?: () => unknown
  /** Called when an action starts. Without arguments: the person has returned without finishing. */
  trackEvent?: (action?: ActionButton, extra?: PageResult) => void
  /** The answer that is used as the text on the motivation picture. */
  getFormTextForMotivation?: () => string | undefined
  handleFocus?: () => void
}
