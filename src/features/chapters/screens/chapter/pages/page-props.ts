import type { Animated } from 'react-native'
import type { TypeChapter } from '@/features/courses/state/constants'
import type { CoursePage, PageButton, PageExtraData } from '@/features/courses/state/page-records'
import type { PageDraft } from '@/features/courses/state/records'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import type { PageResult } from '../../../components/actions/button-actions'
import type { CourseEventParams } from '../../../state/course-events'

export type PageType = CoursePage['type']
type Pages = { [Type in PageType]: Extract<CoursePage, { type: Type }> }

/** The props of every page. Pages are always remounted, even after one of the same type. */
export type PageProps<Type extends PageType = PageType> = {
  data: Pages[Type]
  /** The initial answer: the habit's current setting, or an earlier answer. */
  draft: PageDraft | null
  /** Data loaded for the page; null until it is available. */
  extraData: PageExtraData | null
  chapterType?: TypeChapter
  userHabitId: number

  /** Entrance of the page: 0 hidden, 1 shown. */
  animValue: AnimatedNodeInput
  /** For `Buttons`, on pages that render their own: 0 hidden, 1 shown, 2 hidden again. */
  animValueButton: AnimatedNodeInput
  /** The scroll offset for the header. Pages with their own scroll view must set it. */
  animHeaderValue: Animated.Value
  backgroundColor: string

  /** The page's button, even if the chapter renders it. `WrapperContent` reserves space for it. */
  button: PageButton | null
  /** Disables all buttons, because the page is changing or wasn't read to its end. */
  disabledButtons: boolean
  disabledHeaderButtons: boolean

  /**
   * Finishes the page: runs its button's action, saves, and opens the next page. Resolves to false if the page stays,
   * because saving has failed or the person has cancelled. Further calls meanwhile do nothing and resolve to false.
   */
  onNext: (result?: PageResult) => Promise<boolean>
  /** Opens the next page without an answer. */
  onSkip: () => Promise<boolean>
  onBack: () => void
  onClose: () => void
  showBack: boolean
  setVisibleHeader: (isVisible: boolean) => void
  /** Called by forms to report unsaved changes. Then the chapter asks before going back. */
  setIsEdited: (isEdited: boolean) => void

  /** Parameters for the page's own events, see `trackCourseEventWithCheck`. */
  getCourseEventParams: () => CourseEventParams
}
