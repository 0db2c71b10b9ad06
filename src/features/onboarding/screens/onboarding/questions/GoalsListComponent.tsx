import { StyleSheet, View } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import type { Goal } from '@/features/onboarding/state/goals'
import { tapGoalAction } from '@/features/onboarding/state/slice'
import type { Picture } from '@/ui/pictures/images'
import { dw } from '@/ui/theme/dimensions'
import { OnbCardComponent } from './OnbCardComponent'

type Props = { data: { id: Goal; image: Picture }[]; selectedItems: Goal[] }

/** Goals in two columns, with multiple choice. */
export function GoalsListComponent({ data, selectedItems }: Props) {
  const dispatch = useAppDispatch()
  const tap = (goal: Goal, isSelected: boolean) => {
    if (isSelected) trackEvent(AC.ONBOARDING, AE.ONBOARDING.improve_area.select, { area_type: goal.toLowerCase() })
    dispatch(tapGoalAction(goal, isSelected))
  }
  return (
    <View style={styles.grid}>
      {data.map(({ id, image }) => (
        <OnbCardComponent
          key={id}
          id={id}
          image={image}
          title={t(`ONBOARDING.GOALS.${id}.TITLE`)}
          isActive={selectedItems.includes(id)}
          onPress={tap}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'center',
    width: dw(335.5),
    columnGap: dw(15),
    rowGap: dw(13),
  },
})
