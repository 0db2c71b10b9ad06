import { memo } from 'react'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { t } from '@/core/texts'
import { TYPES_CHAPTER } from '@/features/courses/state/constants'
import { Button } from '../Button'
import { Section } from '../Section'
import type { NameTranslate } from '../texts'
import { useOpenSetting } from '../use-open-setting'

type Props = { habitHookText?: string | null; nameTranslate: NameTranslate; userHabitId?: number }

const texts = 'HABIT_EDIT.SECTIONS.HABIT_HOOK'

/** After which everyday thing the habit is done. */
export const HabitHookSectionComponent = memo(function HabitHookSectionComponent(props: Props) {
  const { habitHookText, nameTranslate, userHabitId } = props
  const { isOpening, open } = useOpenSetting(userHabitId, TYPES_CHAPTER.HABIT_HOOK, () =>
    navigationService.navigate(ROUTES.SETTINGS_HABIT_HOOK_SELECTOR, {
      title: t<string>(`${texts}.TITLE_SCREEN`, { type: nameTranslate.toLowerCase() }),
    }),
  )
  return (
    <Section title={t(`${texts}.${nameTranslate}.TITLE`)}>
      <Button
        type={habitHookText ? 'next' : 'add'}
        title={habitHookText || t<string>(`${texts}.${nameTranslate}.BUTTON_TITLE`)}
        isBusy={isOpening}
        onPress={open}
      />
    </Section>
  )
})
