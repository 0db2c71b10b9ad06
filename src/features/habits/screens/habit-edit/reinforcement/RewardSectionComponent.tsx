/*
 * Fills the shared ChosenTextSection with the texts, chapter type and selector of the reward, and
 * leaves opening them to that section.
 */
import { memo } from 'react'
import { ROUTES } from '@/core/navigation/routes'
import { t } from '@/core/texts'
import { TYPES_CHAPTER } from '@/features/courses/state/constants'
import type { NameTranslate } from '../texts'
import { ChosenTextSection } from './ChosenTextSection'

/**
 * The rewardKey is displayed as it is, without a text lookup; null or empty gives the add row.
 */
type Props = { rewardKey?: string | null; nameTranslate: NameTranslate; userHabitId?: number }

const texts = 'HABIT_EDIT.SECTIONS.REWARD'

/** The setting for the reward. */
export const RewardSectionComponent = memo(function RewardSectionComponent(props: Props) {
  // Here nameTranslate affects only the selector's title, not the section's own texts.
  const { rewardKey, nameTranslate, userHabitId } = props
  return (
    <ChosenTextSection
      title={t(`${texts}.TITLE`)}
      text={rewardKey}
      addTitle={t(`${texts}.BUTTON_TITLE`)}
      userHabitId={userHabitId}
      chapterType={TYPES_CHAPTER.REWARD}
      selector={ROUTES.SETTINGS_REWARD_SELECTOR}
      selectorTitle={t(`${texts}.TITLE_SCREEN`, { type: nameTranslate.toLowerCase() })}
    />
  )
})
