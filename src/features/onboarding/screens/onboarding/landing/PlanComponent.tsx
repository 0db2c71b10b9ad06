/*
 * Shows a card with a title and a chart picked by category, followed by the chosen goals and a
 * small note. The goals aren't passed in; the list reads them from the store itself.
 */
import { Image, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import type { OnboardingCategory } from '@/features/onboarding/state/goals'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { PAPER_SHADOW } from '@/ui/theme/shadow'
import { ImproveListComponent } from './ImproveListComponent'

/**
 * The keys have to match the values of `OnboardingCategory`, since the category is used directly
 * as the index. `MENTAL` picks the first chart here and the text `TITLE_MENTAL`, so chart and
 * title always agree.
 */
const CHARTS = { MENTAL: IMAGES.MENTAL_HEALTH_GRAPH, PHYSICAL: IMAGES.PHYSICAL_HEALTH_GRAPH }

/** The plan with the chosen goals. */
export function PlanComponent({ category }: { category: OnboardingCategory }) {
  return (
    <View style={styles.card}>
      <TextComponent style={styles.title}>{t(`ONBOARDING.LANDING.PLAN.TITLE_${category}`)}</TextComponent>
      <Image source={CHARTS[category]} resizeMode="contain" style={styles.chart} />
      <ImproveListComponent />
      <TextComponent style={styles.note}>{t('ONBOARDING.LANDING.PLAN.SUBTEXT')}</TextComponent>
    </View>
  )
}

/**
 * The fixed chart size reserves the space, and `contain` fits the picture into it without cropping
 * or distorting it.
 */
const styles = StyleSheet.create({
  card: {
    ...PAPER_SHADOW,
    alignItems: 'center',
    alignSelf: 'center',
    gap: dw(12),
    width: dw(335),
    padding: dw(18),
    borderRadius: dw(18),
    backgroundColor: COLORS.WHITE,
  },
  title: { ...FONT_STYLE.BOLD, color: COLORS.SPRUCE, fontSize: dw(18), textAlign: 'center' },
  chart: { width: dw(254), height: dw(135) },
  note: { fontSize: dw(10), textAlign: 'center' },
})
