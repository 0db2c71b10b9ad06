/*
 * Turns the viewer's state into the props of one page and picks the layout by the item's type. A
 * page may stay mounted while it changes from neighbour to open item and back, so `isDummy`
 * decides whether its scrolling is passed on and when it returns to the top. Likes, bookmarks,
 * shares and the success event go to the shared `viewer`.
 */
import { useEffect, useRef, useState, type ComponentType } from 'react'
import { Animated } from 'react-native'
import { AP } from '@/core/analytics/names'
import type { FeedRouteParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { selectUserHabit } from '@/features/habits/state/selectors'
import { QuizLayout } from '@/features/quiz/components/QuizLayout'
import type { Quiz } from '@/features/quiz/state/records'
import type { FeedLayoutHandle, ScrollEvent } from '../../components/content-layout/BodyFeedLayout'
import { INSIGHT_TYPES } from '../../state/constants'
import { ArticleLayout } from './ArticleLayout'
import type { PageProps } from './page-props'
import { PodcastLayout } from './PodcastLayout'
import type { useInsightViewer } from './use-insight-viewer'
import { VideoLayout } from './VideoLayout'

/**
 * Types without an entry are shown as articles. Quizzes are handled before this lookup because
 * they need other props.
 */
const LAYOUTS: Partial<Record<string, ComponentType<PageProps>>> = {
  [INSIGHT_TYPES.PODCAST]: PodcastLayout,
  [INSIGHT_TYPES.VIDEO]: VideoLayout,
}

/**
 * The screen passes these props; the remaining ones are made here from `viewer` and from the
 * page's own refs and values.
 */
type Given = 'item' | 'isDummy' | 'isFocus' | 'animValueControlsVisible' | 'panValue' | 'onPressClose'
type Props = Pick<PageProps, Given> & {
  feed: FeedRouteParams
  viewer: ReturnType<typeof useInsightViewer>
  /** Called with the scroll offset of the open page. */
  onScroll: (offset: number) => void
}

/** One page of the viewer: the open item or a neighbour. */
export function InsightPage({ feed, viewer, onScroll, ...props }: Props) {
  const { item, isDummy } = props
  const layout = useRef<FeedLayoutHandle>(null)
  // Each page has its own value, so scrolling one doesn't move the header or picture of its
  // neighbours.
  const [scrollValue] = useState(() => new Animated.Value(0))
  useEffect(() => {
    // Resets the scroll position of a page that is no longer visible.
    if (isDummy) layout.current?.scrollToTop()
  }, [isDummy])

  const page = {
    ...props,
    ref: layout,
    scrollValue,
    onPressLike: viewer.like,
    onPressBookmark: viewer.bookmark,
    trackEventSuccess: viewer.trackSuccess,
    onScroll: ({ nativeEvent }: ScrollEvent) => {
      // A neighbour that jumps to the top can send scroll events too. Passing them on would give
      // the sheet an offset that isn't the open page's.
      if (!isDummy) onScroll(nativeEvent.contentOffset.y)
    },
  }
  if (item.type === INSIGHT_TYPES.QUIZ) return <QuizPage {...page} quiz={item as Quiz} feed={feed} />
  const Layout = LAYOUTS[item.type] ?? ArticleLayout
  return <Layout {...page} getSourceForAnalytics={viewer.getSource} onPressShare={viewer.share} />
}

type QuizProps = Omit<PageProps, 'item' | 'isFocus' | 'getSourceForAnalytics' | 'onPressShare'> & {
  quiz: Quiz
  feed: FeedRouteParams
}

function QuizPage({ feed: { fromRoute, isPersonalized, userHabitId = null }, ...page }: QuizProps) {
  // The habit is looked up for personalized feeds only. Otherwise the selector returns `false`,
  // which becomes `null` below, as does a habit that isn't found.
  const habitId = useAppSelector(state => isPersonalized && selectUserHabit(state, { userHabitId })?.habit_id)
  const { feed, today } = AP.QUIZ.start.open.source
  return <QuizLayout {...page} habitId={habitId || null} source={fromRoute === ROUTES.TODAY ? today : feed} />
}
