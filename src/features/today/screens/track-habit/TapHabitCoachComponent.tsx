import type { ComponentProps } from 'react'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { t } from '@/core/texts'
import { CoachTutorialWithSmallMessageComponent } from '@/features/coach/components/CoachTutorialWithSmallMessageComponent'
import { dw } from '@/ui/theme/dimensions'
import { RewardComponent } from './RewardComponent'

type CoachProps = ComponentProps<typeof CoachTutorialWithSmallMessageComponent>

type Props = Pick<CoachProps, 'children' | 'visible' | 'onModalHide' | 'wrapperColor' | 'wrapperPadding' | 'style'> & {
  /** The first check is done: praise takes the place of the bubble. */
  showReward?: boolean
  /** The person has had enough of the praise. */
  onClose?: () => void
  circleBorder?: boolean
}

const reportShowing = () => trackEvent(AC.TUTORIAL, AE.TUTORIAL.habit_check.show)

/** Shows a new person where to check the first habit off. */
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
