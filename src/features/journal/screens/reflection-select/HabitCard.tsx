/*
 * Translates a subject, which is the day, a habit or a routine, into the texts and the picture of
 * a ChoiceCard. Habits without a picture draw one at random from a map shared by all cards.
 */
import { memo } from 'react'
import { t } from '@/core/texts'
import { RoutineIconComponent } from '@/features/habits/components/RoutineIconComponent'
import { userHabitIsRoutine } from '@/features/habits/state/predicates'
import type { ReflectionSubject } from '@/features/journal/state/drafts'
import type { Picture } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { ChoiceCard } from './ChoiceCard'

type Props = { item: ReflectionSubject; isActive: boolean; onPress: (item: ReflectionSubject) => void }

const DAY: Picture = require('./day.png')
/**
 * Each path is written out, because the bundler resolves require only with literal strings.
 */
const OTHERS: Picture[] = [
  require('./habit-1.png'),
  require('./habit-2.png'),
  require('./habit-3.png'),
  require('./habit-4.png'),
  require('./habit-5.png'),
  require('./habit-6.png'),
]

/** Random pictures for habits without one. Each keeps its picture until the app is closed. */
const picturesById = new Map<number, Picture>()
function pickPicture(id: number) {
  // Math.random() is below 1, so the index runs from 0 to 5: 0.5 gives 3, the fourth picture.
  // Storing the choice keeps it from changing on the next render.
  if (!picturesById.has(id)) picturesById.set(id, OTHERS[Math.floor(Math.random() * OTHERS.length)])
  return picturesById.get(id)!
}

/** An option to write about: the day, a habit or a routine. */
export const HabitCard = memo(function HabitCard({ item, isActive, onPress }: Props) {
  // Only habits and routines have a type, so a subject without one is the day.
  if (!('type' in item)) {
    const texts = { title: t('REFLECTION.REFL_DAY.TITLE'), message: t('REFLECTION.REFL_DAY.MESSAGE') }
    return <ChoiceCard item={item} isActive={isActive} onPress={onPress} {...texts} icon={DAY} />
  }
  // An empty icon_active counts as missing, too. A subject with jobs shows their combined icon;
  // with no jobs, or an empty list, undefined makes the card fall back to the picture.
  return (
    <ChoiceCard
      item={item}
      isActive={isActive}
      onPress={onPress}
      title={item.name}
      message={t(`REFLECTION.${userHabitIsRoutine(item) ? 'REFL_ROUTINE' : 'REFL_HABIT'}.MESSAGE`)}
      icon={item.icon_active || pickPicture(item.id)}
      iconComponent={
        item.jobs?.length ? (
          <RoutineIconComponent jobs={item.jobs} backgroundColor={COLORS.VERY_LIGHT_PINK} borderColor={COLORS.WHITE} />
        ) : undefined
      }
    />
  )
})
