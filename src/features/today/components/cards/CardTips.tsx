/*
 * Wraps the coach's small-message tutorial into two ready-made tips, each with its own texts and
 * analytics event. For the first tip the caller decides the visibility and handles the answers;
 * the second combines the caller's wish with the store and the queue of tips, and postpones itself
 * when rejected.
 */
import { type ComponentProps, memo } from 'react'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { CoachTutorialWithSmallMessageComponent } from '@/features/coach/components/CoachTutorialWithSmallMessageComponent'
import { getCanShowCheckProgress } from '@/features/coach/state/selectors'
import { postponeTip, useTipTurn } from '@/features/coach/state/tips'
import { dw } from '@/ui/theme/dimensions'

type TutorialProps = Pick<
  ComponentProps<typeof CoachTutorialWithSmallMessageComponent>,
  'children' | 'style' | 'wrapperColor' | 'wrapperPadding'
> & {
  /** The highlighted area is round instead of rectangular. */
  circleBorder?: boolean
}

/**
 * The large radius exceeds half the side of the highlighted area, which makes its ends fully
 * round.
 */
const getBorderRadius = (isCircle: boolean) => (isCircle ? 9999 : dw(15))

type TrackHabitProps = TutorialProps & { visible: boolean; onModalHide?: () => void; onPressReject?: () => void }

const reportTrackHabit = () => trackEvent(AC.TUTORIAL, AE.TUTORIAL.track_habit.show)

/** The coach's tip that shows a new person where to check off habits. */
export const TapTrackHabitCoachComponent = memo(function TapTrackHabitCoachComponent({
  circleBorder = false,
  ...rest
}: TrackHabitProps) {
  // The caller's props are spread first, so they can't replace the texts, radius or reporting set
  // after them.
  return (
    <CoachTutorialWithSmallMessageComponent
      {...rest}
      title={t('COACH.TUTORIAL.TRACK_HABIT.TITLE')}
      message={t('COACH.TUTORIAL.TRACK_HABIT.MESSAGE')}
      wrapperBorderRadius={getBorderRadius(circleBorder)}
      onModalWillShow={reportTrackHabit}
    />
  )
})

type CheckProgressProps = TutorialProps & { canShow: boolean }

/**
 * Defined outside the component, so the handler stays the same function between renders.
 */
const reportCheckProgress = () => trackEvent(AC.TUTORIAL, AE.TUTORIAL.check_progress.show)

/** The coach's tip about a habit's statistics and journal, shown after three full days. */
export const CheckProgressCoachComponent = memo(function CheckProgressCoachComponent({
  canShow,
  circleBorder = false,
  ...rest
}: CheckProgressProps) {
  // The selector hook must stay left of `&&`: on the right it would be skipped whenever `canShow`
  // is false, and React needs the same hooks on each render.
  const isVisible = useTipTurn('checkProgress', useAppSelector(getCanShowCheckProgress) && canShow)
  return (
    <CoachTutorialWithSmallMessageComponent
      {...rest}
      visible={isVisible}
      title={t('COACH.TUTORIAL.CHECK_PROGRESS.TITLE')}
      message={t('COACH.TUTORIAL.CHECK_PROGRESS.MESSAGE')}
      wrapperBorderRadius={getBorderRadius(circleBorder)}
      onModalWillShow={reportCheckProgress}
      onPressReject={postponeTip}
    />
  )
})
