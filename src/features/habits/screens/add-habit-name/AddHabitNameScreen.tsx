import { useIsFocused } from '@react-navigation/native'
import type { StackScreenProps } from '@react-navigation/stack'
import { useEffect, useEffectEvent } from 'react'
import { navigationService } from '@/core/navigation/navigation-service'
import type { RouteParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { TEXT_LIMITS } from '@/core/texts/limits'
import { lowerFirst, upperFirst } from '@/core/texts/text-helpers'
import { ControlHeaderIconComponent } from '@/ui/headers/ControlHeaderIconComponent'
import { TextContainer, type TextSubmission } from '@/ui/inputs/TextContainer'
import { OwnHabitScreen } from '../../components/OwnHabitScreen'
import { getUserHabitDraft } from '../../state/getters'
import { fetchHabitsCustomIcons } from '../../state/loading'
import { updateUserHabitDraft } from '../../state/slice'

type Props = StackScreenProps<Pick<RouteParams, 'ADD_HABIT_NAME'>>

const SHORTEST_NAME = 3

/** Asks for the name of a custom habit. */
export function AddHabitNameScreen({ route }: Props) {
  const isHabitCreation = route.params?.isHabitCreation
  const dispatch = useAppDispatch()
  const name = useAppSelector(state => getUserHabitDraft(state)?.name) ?? ''

  // Preloads the icons for the next screen.
  const loadIcons = useEffectEvent(() => {
    dispatch(fetchHabitsCustomIcons(isHabitCreation)).catch(() => undefined)
  })
  useEffect(() => loadIcons(), [])

  const submit = ({ value }: TextSubmission) => {
    const name = upperFirst(value)
    if (isHabitCreation) dispatch(updateUserHabitDraft({ name, action_text: name }))
    navigationService.navigate(ROUTES.ADD_HABIT_ICON, { isHabitCreation, name })
  }

  return (
    <OwnHabitScreen isHabitCreation={isHabitCreation}>
      <ControlHeaderIconComponent isShowClose={false} />
      <TextContainer
        multiline
        blurOnSubmit
        title={t('ADD_HABIT_NAME.TITLE')}
        prefix={t('ADD_HABIT_NAME.PREFIX')}
        placeholder={t('ADD_HABIT_NAME.PLACEHOLDER')}
        value={lowerFirst(name)}
        maxLength={TEXT_LIMITS.HABIT_NAME}
        autoCapitalize="none"
        numCharToVisibleNextBtn={SHORTEST_NAME}
        isFocused={useIsFocused()}
        onNext={submit}
      />
    </OwnHabitScreen>
  )
}
