/*
 * Shows one row with the habit's small step, or an add row if there is none. A press logs the
 * event and hands over to useOpenSetting, which opens either the course chapter about small steps
 * or the selector screen.
 */
import { memo } from 'react'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { t } from '@/core/texts'
import { TYPES_CHAPTER } from '@/features/courses/state/constants'
import { getHabitSmallSteps } from '../../../state/description-texts'
import { Button } from '../Button'
import { Section } from '../Section'
import { useOpenSetting } from '../use-open-setting'

type Props = { smallStepsUnit?: string | null; smallStepsValue?: number | null; userHabitId?: number }

const EVENTS = AE.HABIT_SETTINGS.small_steps

/** The setting for the small step: the amount that is enough for one time. */
export const SmallSteps = memo(function SmallSteps({ smallStepsUnit, smallStepsValue, userHabitId }: Props) {
  // The formatted text also tells whether a step is set: it decides the row's type, its title and
  // which event is logged.
  const steps = getHabitSmallSteps(smallStepsUnit, smallStepsValue)
  // The callback is the fallback route, used when there is no chapter to show, one of this type is
  // already completed, or loading it fails. While the chapter loads, isOpening marks the row as
  // busy.
  const { isOpening, open } = useOpenSetting(userHabitId, TYPES_CHAPTER.SMALL_STEPS, () =>
    navigationService.navigate(ROUTES.SMALL_STEPS_SELECTOR, { title: t<string>('SMALL_STEPS_SCREEN.TITLE') }),
  )
  return (
    <Section title={t('HABIT_EDIT.SECTIONS.SMALL_STEPS.TITLE')}>
      <Button
        type={steps ? 'next' : 'add'}
        title={steps ?? t('HABIT_EDIT.SECTIONS.SMALL_STEPS.BUTTON_TITLE')}
        isBusy={isOpening}
        onPress={() => {
          trackEvent(AC.HABIT_SETTINGS, steps ? EVENTS.edit : EVENTS.add)
          return open()
        }}
      />
    </Section>
  )
})
