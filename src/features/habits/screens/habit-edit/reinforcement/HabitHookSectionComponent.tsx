/*
 * Fills the shared ChosenTextSection with the texts, chapter type and selector of the habit hook.
 * It has no state of its own; opening the chapter or selector is left to that section.
 */
import { memo } from 'react'
import { ROUTES } from '@/core/navigation/routes'
import { t } from '@/core/texts'
import { TYPES_CHAPTER } from '@/features/courses/state/constants'
import type { NameTranslate } from '../texts'
import { ChosenTextSection } from './ChosenTextSection'

/**
 * Without a habitHookText, or with an empty one, the section shows its add row.
 */
type Props = { habitHookText?: string | null; nameTranslate: NameTranslate; userHabitId?: number }

const texts = 'HABIT_EDIT.SECTIONS.HABIT_HOOK'

/** The setting for the habit hook, the daily action after which the habit is done. */
export const HabitHookSectionComponent = memo(function HabitHookSectionComponent(props: Props) {
  // Title and button text have separate keys for habits and routines, whereas the screen title is
  // one text with the lowercased type filled in.
  const { habitHookText, nameTranslate, userHabitId } = props
  return (
    <ChosenTextSection
      title={t(`${texts}.${nameTranslate}.TITLE`)}
      text={habitHookText}
      addTitle={t(`${texts}.${nameTranslate}.BUTTON_TITLE`)}
      userHabitId={userHabitId}
      chapterType={TYPES_CHAPTER.HABIT_HOOK}
      selector={ROUTES.SETTINGS_HABIT_HOOK_SELECTOR}
      selectorTitle={t(`${texts}.TITLE_SCREEN`, { type: nameTranslate.toLowerCase() })}
    />
  )
})
