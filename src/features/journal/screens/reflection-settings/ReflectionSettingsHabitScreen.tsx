/*
 * Runs the wizard for a habit or a routine, in green. The habit is looked up in the store by the
 * id from the route, and it decides the entry's type, its texts and the earliest date. Chosen
 * dates go through useMissedDay, whose question is shown in the modal above the layout.
 */
import type { StackScreenProps } from '@react-navigation/stack'
import { DATE_FORMAT } from '@/core/dates/constants'
import type { RouteParams } from '@/core/navigation/route-params'
import { useAppSelector } from '@/core/store/hooks'
import { getUserHabit } from '@/features/habits/state/getters'
import { userHabitIsRoutine } from '@/features/habits/state/predicates'
import { THEMES } from '@/features/journal/components/themes'
import { REFLECTION_TYPES } from '@/features/journal/state/constants'
import { ReflectionSettingsLayout } from './ReflectionSettingsLayout'
import { SkippedHabitModal } from './SkippedHabitModal'
import { useCommonTexts } from './use-common-texts'
import { useMissedDay } from './use-missed-day'
import { useReflectionWizard } from './use-reflection-wizard'

type Props = StackScreenProps<Pick<RouteParams, 'REFLECTION_SETTINGS_HABIT'>>

/** The wizard for an entry about a habit or a routine. When an old entry is edited, the habit may have been deleted. */
export function ReflectionSettingsHabitScreen({ route }: Props) {
  const userHabitId = route.params?.data?.user_habit_id
  const habit = useAppSelector(state => getUserHabit(state, { userHabitId }))
  // Without a habit in the store the entry counts as one about a plain habit, and there is no
  // earliest date.
  const isRoutine = habit !== null && userHabitIsRoutine(habit)
  const type = isRoutine ? REFLECTION_TYPES.ROUTINE : REFLECTION_TYPES.HABIT
  const wizard = useReflectionWizard({ route, type })
  const texts = useCommonTexts(wizard, isRoutine ? 'ROUTINE' : 'HABIT')
  // The date handler goes to the layout, and everything else belongs to the modal.
  const { onDateChosen, ...question } = useMissedDay(wizard, habit)
  return (
    <ReflectionSettingsLayout
      {...texts}
      wizard={wizard}
      color={THEMES.GREEN}
      type={type}
      minDate={habit?.creation_datetime.slice(0, DATE_FORMAT.length)}
      onDateChosen={onDateChosen}
    >
      <SkippedHabitModal {...question} />
    </ReflectionSettingsLayout>
  )
}
