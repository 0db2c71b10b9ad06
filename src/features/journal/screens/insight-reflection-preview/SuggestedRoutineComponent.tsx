/*
 * Puts a heading above one habit card and opens the habit's details when the card is pressed. The
 * press is tracked first, then what the card reports becomes the params of the details screen.
 */
import { StyleSheet, View } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { t } from '@/core/texts'
import { HabitCardComponent, type PressedHabit } from '@/features/habits/components/HabitCardComponent'
import type { CatalogueHabit } from '@/features/habits/state/records'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { TextComponent } from '@/ui/text/TextComponent'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/** A suggested routine that fits the question. */
export function SuggestedRoutineComponent({ item }: { item: CatalogueHabit }) {
  // categoryId is taken out of the rest, so the next screen gets it only as a part of keyShare.
  const open = useLatestCallback(({ categoryId, ...pressed }: PressedHabit) => {
    trackEvent(AC.ROUTINE, AE.HABIT_ROUTINE.view.click)
    // The spread comes first, so the fields below it win over equal names in pressed. keyShare has
    // the same form as on the card: habit 17 in category 1 gives 17/1.
    navigationService.navigate(ROUTES.HABIT_INFO, {
      ...pressed,
      fromTop: false,
      keyShare: `${pressed.habitId}/${categoryId}`,
      fromRoute: ROUTES.INSIGHT_REFLECTION_PREVIEW,
    })
  })
  return (
    <View>
      <TextComponent role="heading" style={styles.heading}>
        {t('REFLECTION.FEED_PREVIEW.NEXT_STEP')}
      </TextComponent>
      <HabitCardComponent habit={item} keyShare={`${item.id}/${item.category_id}`} showTop={false} onPress={open} />
    </View>
  )
}

const styles = StyleSheet.create({
  heading: {
    ...FONT_STYLE.SEMI_BOLD,
    marginHorizontal: dw(20),
    marginBottom: dh(12),
    fontSize: dw(20),
    letterSpacing: dw(-0.51),
  },
})
