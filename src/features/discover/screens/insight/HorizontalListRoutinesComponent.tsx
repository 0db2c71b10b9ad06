/*
 * Shows a titled row of routine cards from the store, with a link to the full catalogue. The
 * component takes no props and both press handlers live outside it, so it renders again only when
 * the selected routines change or a hook in it asks for it.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import type { PressedHabit } from '@/features/habits/components/HabitCardComponent'
import { selectSortedTopRoutines } from '@/features/habits/state/catalogue-selectors'
import { TYPES_HABIT } from '@/features/habits/state/habit-constants'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { SnapList } from '@/ui/lists/SnapList'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'
import { ROUTINE_CARD, RoutineCardComponent } from './RoutineCardComponent'
import { rowStyles } from './row-styles'

/** The top routines of the catalogue, starting with another one each day. */
export const HorizontalListRoutinesComponent = memo(function HorizontalListRoutinesComponent() {
  const routines = useAppSelector(selectSortedTopRoutines)
  // The snap size is one card's width plus one margin. It has to follow the layout of the card, or
  // the row would come to rest between two cards.
  return (
    <View style={rowStyles.row}>
      <View style={styles.titleRow}>
        <TextComponent role="heading" aria-level={2} style={rowStyles.title}>
          {t('INSIGHT.ROUTINES.TITLE')}
        </TextComponent>
        <TouchableComponent hitSlop={HIT_SLOP_10} onPress={openCatalogue}>
          <TextComponent style={styles.seeAll}>{t('INSIGHT.ROUTINES.SEE_ALL')}</TextComponent>
        </TouchableComponent>
      </View>
      <SnapList
        items={routines}
        keyOf={({ id }) => String(id)}
        renderItem={routine => (
          <View style={rowStyles.cell}>
            <RoutineCardComponent routine={routine} onPress={openRoutine} />
          </View>
        )}
        size={ROUTINE_CARD.WIDTH + ROUTINE_CARD.MARGIN}
        pad={ROUTINE_CARD.MARGIN}
        style={rowStyles.list}
      />
    </View>
  )
})

/**
 * Opens the catalogue with the routine type already chosen.
 */
const openCatalogue = () => navigationService.navigate(ROUTES.HABIT_SELECT, { typeHabit: TYPES_HABIT.ROUTINE })

/**
 * Takes the category out of the pressed habit, so that it reaches the next screen only as a part
 * of keyShare, while the remaining fields are passed on as they are.
 */
function openRoutine({ habitId, categoryId, ...routine }: PressedHabit) {
  trackEvent(AC.ROUTINE, AE.HABIT_ROUTINE.view.click)
  // Habit 12 in category 3 gives "12/3".
  const keyShare = `${habitId}/${categoryId}`
  // The spread comes before fromTop and fromRoute, so fields of the same name in the pressed habit
  // can't replace these two.
  navigationService.navigate(ROUTES.HABIT_INFO, {
    habitId,
    keyShare,
    ...routine,
    fromTop: true,
    fromRoute: ROUTES.INSIGHTS,
  })
}

/**
 * The title and the smaller link share a baseline, at opposite ends of the line.
 */
const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  seeAll: { ...FONT_STYLE.SEMI_BOLD, marginRight: dw(15), color: COLORS.BLUE_GREEN, fontSize: dw(14) },
})
