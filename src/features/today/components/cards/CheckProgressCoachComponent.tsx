/*
 * Shows a coach's tip about progress when the store, the caller and the turn among tips allow it,
 * reports its appearance and postpones it on rejection.
 */
import { memo } from 'react'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { CoachTutorialWithSmallMessageComponent } from '@/features/coach/components/CoachTutorialWithSmallMessageComponent'
import { getCanShowCheckProgress } from '@/features/coach/state/selectors'
import { postponeTip, useTipTurn } from '@/features/coach/state/tips'
import { getBorderRadius, type TutorialProps } from './TapTrackHabitCoachComponent'

type Props = TutorialProps & { canShow: boolean }

/**
 * Passed as the handler for the moment the tip is about to show, so mere rendering reports
 * nothing.
 */
const trackShow = () => trackEvent(AC.TUTORIAL, AE.TUTORIAL.check_progress.show)

/** The coach's tip about a habit's statistics and journal, shown after three full days. */
export const CheckProgressCoachComponent = memo(function CheckProgressCoachComponent({
  canShow,
  circleBorder = false,
  ...rest
}: Props) {
  // `canShow` can only hold the tip back, never force it. It stands after the selector hook so
  // that the hook runs on each render.
  const isVisible = useTipTurn('checkProgress', useAppSelector(getCanShowCheckProgress) && canShow)
  return (
    <CoachTutorialWithSmallMessageComponent
      {...rest}
      visible={isVisible}
      title={t('COACH.TUTORIAL.CHECK_PROGRESS.TITLE')}
      message={t('COACH.TUTORIAL.CHECK_PROGRESS.MESSAGE')}
      wrapperBorderRadius={getBorderRadius(circleBorder)}
      onModalWillShow={trackShow}
      onPressReject={postponeTip}
    />
  )
})
