import type { Animated } from 'react-native'
import type { TypeChapter } from '@/features/courses/state/constants'
import type { CoursePage, PageButton, PageExtraData } from '@/features/courses/state/page-records'
import type { PageDraft } from '@/features/courses/state/records'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import type { PageResult } from '../../../components/actions/action-types'
import type { CourseEventParams } from '../../../state/course-events'

export type PageType = CoursePage['type']
type Pages = { [Type in PageType]: Extract<CoursePage, { type: Type }> }

/** What the chapter gives to every page. Each page shown is a new component, also after one of the same type. */
export type PageProps<Type extends PageType = PageType> = {
  data: Pages[Type]
  /** The answer to open with: the habit's present setting, else what was answered here before. */
  draft: PageDraft | null
  /** Files that the chapter has loaded for the page; null until they are there. */
  extraData: PageExtraData | null
  chapterType?: TypeChapter
  userHabitId: number

  /** The page comes in: from 0, hidden, to 1, shown. */
  animValue: AnimatedNodeInput
  /** For `Buttons`, on pages that draw their own: 0 hidden, 1 shown, 2 gone again. */
  animValueButton: AnimatedNodeInput
  /** How far the page is scrolled. Pages that scroll by themselves write it, so that the header follows. */
  animHeaderValue: Animated.Value
  backgroundColor: string

  /** The page's button, also where the chapter draws it: `WrapperContent` keeps the content clear of it. */
  button: PageButton | null
  /** No button takes a press: the page is coming or going, or has not been read to its end. */
  disabledButtons: boolean
  disabledHeaderButtons: boolean

  /**
   * The page is done: does what its button asks for, saves, and moves on. True when the chapter has moved on, false
   * when the page is still there, because nothing could be saved or the person came back. A second call meanwhile does
   * nothing and answers false.
   */
  onNext: (result?: PageResult) => Promise<boolean>
  /** Moves on without an answer. */
  onSkip: () => Promise<boolean>
  onBack: () => void
  onClose: () => void
  showBack: boolean
  setVisibleHeader: (isVisible: boolean) => void
  /** A form says whether something was typed that is not saved yet. Then the chapter asks before it goes back. */
  setIsEdited: (isEdited: boolean) => void

  /** Groups of values for the page's own events, see `trackCourseEventWithCheck`. */
  getCourseEventParams: () => CourseEventParams
}
