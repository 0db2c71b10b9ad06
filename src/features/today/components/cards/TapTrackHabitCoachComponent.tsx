/*
 * Fills the coach's small message with the fixed texts of one tip and reports to analytics when it
 * is about to show, while callers choose the children, the wrapper's look and the visibility.
 */
import { memo, type ComponentProps } from 'react'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { t } from '@/core/texts'
import { CoachTutorialWithSmallMessageComponent } from '@/features/coach/components/CoachTutorialWithSmallMessageComponent'
import { dw } from '@/ui/theme/dimensions'

export type TutorialProps = Pick<
  ComponentProps<typeof CoachTutorialWithSmallMessageComponent>,
  'children' | 'style' | 'wrapperColor' | 'wrapperPadding'
> & {
  /** The highlighted area is round instead of rectangular. */
  circleBorder?: boolean
}

/**
 * 9999 exceeds half of any side on a screen, so the corners are rounded fully: a square becomes a
 * circle, a wider area a pill.
 */
export const getBorderRadius = (isCircle: boolean) => (isCircle ? 9999 : dw(15))

type Props = TutorialProps & { visible: boolean; onModalHide?: () => void }

const trackShow = () => trackEvent(AC.TUTORIAL, AE.TUTORIAL.track_habit.show)

/** The coach's tip that shows a new person where to check off habits. */
export const TapTrackHabitCoachComponent = memo(function TapTrackHabitCoachComponent({
  circleBorder = false,
  ...rest
}: Props) {
  // `rest` comes first, so the texts, radius and show handler set here win over props of the same
  // name.
  return (
    <CoachTutorialWithSmallMessageComponent
      {...rest}
      title={t('COACH.TUTORIAL.TRACK_HABIT.TITLE')}
      message={t('COACH.TUTORIAL.TRACK_HABIT.MESSAGE')}
      wrapperBorderRadius={getBorderRadius(circleBorder)}
      onModalWillShow={trackShow}
    />
  )
})
