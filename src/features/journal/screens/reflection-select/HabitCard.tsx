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
const OTHERS: Picture[] = [
  require('./habit-1.png'),
  require('./habit-2.png'),
  require('./habit-3.png'),
  require('./habit-4.png'),
  require('./habit-5.png'),
  require('./habit-6.png'),
]

/** Drawn once for each habit without a picture of its own; it keeps it until the app is closed. */
const drawn = new Map<number, Picture>()
function drawPicture(id: number) {
  if (!drawn.has(id)) drawn.set(id, OTHERS[Math.floor(Math.random() * OTHERS.length)])
  return drawn.get(id)!
}

/** The day, a habit or a routine that one can write about. */
export const HabitCard = memo(function HabitCard({ item, isActive, onPress }: Props) {
  if (!('type' in item)) {
    const texts = { title: t('REFLECTION.REFL_DAY.TITLE'), message: t('REFLECTION.REFL_DAY.MESSAGE') }
    return <ChoiceCard {...{ item, isActive, onPress, ...texts }} icon={DAY} />
  }
  return (
    <ChoiceCard
      {...{ item, isActive, onPress }}
      title={item.name}
      message={t(`REFLECTION.${userHabitIsRoutine(item) ? 'REFL_ROUTINE' : 'REFL_HABIT'}.MESSAGE`)}
      icon={item.icon_active || drawPicture(item.id)}
      iconComponent={
        item.jobs?.length ? (
          <RoutineIconComponent jobs={item.jobs} backgroundColor={COLORS.VERY_LIGHT_PINK} borderColor={COLORS.WHITE} />
        ) : undefined
      }
    />
  )
})
