import type { ComponentProps } from 'react'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { t } from '@/core/texts'
import { CoachTutorialWithSmallMessageComponent } from '@/features/coach/components/CoachTutorialWithSmallMessageComponent'
import { dw } from '@/ui/theme/dimensions'
import { RewardComponent } from './RewardComponent'

type CoachProps = ComponentProps<typeof CoachTutorialWithSmallMessageComponent>

type Props = Pick<
  CoachProps,
  'children' | 'visible' | 'onModalHide' | 'onPressReject' | 'wrapperColor' | 'wrapperPadding' | 'style'
> & {
  /** Shows the praise for the first check instead of the message. */
  showReward?: boolean
  /** Called when the praise is closed. */
  onClose?: () => void
  circleBorder?: boolean
}

const reportShowing = () => trackEvent(AC.TUTORIAL, AE.TUTORIAL.habit_check.show)

/** The coach's tip where to check off the first habit. */
export function TapHabitCoachComponent({ showReward = false, onClose, circleBorder = false, ...rest }: Props) {
  return (
    <CoachTutorialWithSmallMessageComponent
      {...rest}
      title={t('COACH.TUTORIAL.COMPLETE_HABIT.TITLE')}
      message={t('COACH.TUTORIAL.COMPLETE_HABIT.MESSAGE')}
      wrapperBorderRadius={circleBorder ? 9999 : dw(15)}
      alternativeContent={<RewardComponent onPressFinish={onClose} />}
      showAlternativeContent={showReward}
      onModalWillShow={reportShowing}
    />
  )
}
