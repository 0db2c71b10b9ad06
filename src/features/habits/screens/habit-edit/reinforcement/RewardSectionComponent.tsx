import { memo } from 'react'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { t } from '@/core/texts'
import { TYPES_CHAPTER } from '@/features/courses/state/constants'
import { Button } from '../Button'
import { Section } from '../Section'
import type { NameTranslate } from '../texts'
import { useOpenSetting } from '../use-open-setting'

type Props = { rewardKey?: string | null; nameTranslate: NameTranslate; userHabitId?: number }

const texts = 'HABIT_EDIT.SECTIONS.REWARD'

/** What the person treats himself to afterwards. */
export const RewardSectionComponent = memo(function RewardSectionComponent(props: Props) {
  const { rewardKey, nameTranslate, userHabitId } = props
  const { isOpening, open } = useOpenSetting(userHabitId, TYPES_CHAPTER.REWARD, () =>
    navigationService.navigate(ROUTES.SETTINGS_REWARD_SELECTOR, {
      title: t<string>(`${texts}.TITLE_SCREEN`, { type: nameTranslate.toLowerCase() }),
    }),
  )
  return (
    <Section title={t(`${texts}.TITLE`)}>
      <Button
        type={rewardKey ? 'next' : 'add'}
        title={rewardKey || t<string>(`${texts}.BUTTON_TITLE`)}
        isBusy={isOpening}
        onPress={open}
      />
    </Section>
  )
})
