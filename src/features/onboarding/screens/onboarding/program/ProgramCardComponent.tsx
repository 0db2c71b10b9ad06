import { Image, StyleSheet, View } from 'react-native'
import { shallowEqual } from 'react-redux'
import type { AppState } from '@/app/store/state'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { getCategoryOrDefault, getGoals } from '@/features/onboarding/state/slice'
import type { Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

const ICONS = {
  MENTAL: require('../mental-health.png') as Picture,
  PHYSICAL: require('../physical-health.png') as Picture,
}

const getParamsForProgramCard = (state: AppState) => ({ category: getCategoryOrDefault(state), goals: getGoals(state) })

/** The chosen category and goals. */
export function ProgramCardComponent() {
  const { category, goals } = useAppSelector(getParamsForProgramCard, shallowEqual)
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Image source={ICONS[category]} resizeMode="contain" style={styles.icon} />
        <TextComponent style={styles.title}>{t(`ONBOARDING.HABIT_CATEGORIES.${category}`)}</TextComponent>
      </View>
      <View style={styles.goals}>
        {goals.map(goal => (
          <View key={goal} style={styles.goal}>
            <View style={styles.dot} />
            <TextComponent style={styles.goalText}>{t(`ONBOARDING.GOALS.${goal}.TITLE`)}</TextComponent>
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: dw(15), backgroundColor: COLORS.DUCK_EGG_BLUE },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: dw(12),
    paddingVertical: dw(13),
    paddingHorizontal: dw(18),
  },
  icon: { width: dw(25), height: dw(25) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(20), letterSpacing: dw(-0.51) },
  goals: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingVertical: dw(12),
    borderRadius: dw(15),
    backgroundColor: COLORS.WHITE,
  },
  goal: { flexDirection: 'row', alignItems: 'center', width: '50%', paddingVertical: dw(6), paddingLeft: dw(18) },
  dot: { width: dw(6), height: dw(6), marginRight: dw(13), borderRadius: dw(3), backgroundColor: COLORS.BLUE_GREEN },
  goalText: { flexShrink: 1, fontSize: dw(14) },
})
