import type { StackScreenProps } from '@react-navigation/stack'
import { AP } from '@/core/analytics/names'
import type { RouteParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { QuizLayout } from '@/features/quiz/components/QuizLayout'
import { QUIZ_STEPS } from '@/features/quiz/state/rules'
import { PulledSheet } from '@/ui/articles/PulledSheet'
import { usePulledSheet } from '@/ui/articles/use-pulled-sheet'
import { returnToChapter } from './return-to-chapter'

/** A quiz that is linked from a chapter. The chapter continues after it was finished. */
export function ChapterQuizScreen({ route }: StackScreenProps<Pick<RouteParams, 'CHAPTER_QUIZ'>>) {
  const { quiz, courseId, courseVersion } = route.params
  const sheet = usePulledSheet(() => returnToChapter(ROUTES.CHAPTER_QUIZ, false))
  return (
    <PulledSheet sheet={sheet}>
      <QuizLayout
        quiz={quiz}
        visibleBtnOnLastStep
        source={AP.QUIZ.start.open.source.habit_course}
        courseId={courseId}
        courseVersion={courseVersion}
        isVisibleLike={false}
        isVisibleBookmark={false}
        panValue={sheet.panValue}
        scrollValue={sheet.scrollValue}
        onScroll={({ nativeEvent }) => sheet.follow(nativeEvent.contentOffset.y)}
        onPressClose={sheet.close}
        onPressNext={({ step }) => {
          const isDone = step === QUIZ_STEPS.END
          if (isDone) returnToChapter(ROUTES.CHAPTER_QUIZ, true)
          return isDone
        }}
      />
    </PulledSheet>
  )
}
