/*
 * Shows an icon that starts the creation of a habit and passes on the header as the source of the
 * click.
 */
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { AP } from '@/core/analytics/names'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { goHabitCreation } from '@/features/habits/state/habit-navigation'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { OwnPicture } from '@/ui/pictures/OwnPicture'
import { IMAGES } from '@/ui/pictures/images'
import { dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'

export const AddHabitButtonComponent = memo(function AddHabitButtonComponent() {
  const dispatch = useAppDispatch()
  const add = () => dispatch(goHabitCreation(AP.TODAY.habit.add_click.source.header))
  // The icon has no text, so the label gives screen readers a name for it. The hit slop extends
  // the touch area beyond the small picture, whose sides are only dw(21).
  return (
    <TouchableComponent onPress={add} hitSlop={HIT_SLOP_10} aria-label={t('CONTROLS.ADD_HABIT')}>
      <OwnPicture source={IMAGES.ICON_ADD} style={styles.icon} />
    </TouchableComponent>
  )
})

const styles = StyleSheet.create({ icon: { width: dw(21), height: dw(21) } })
