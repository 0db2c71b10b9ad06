import { Image, StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { getStatsForHabit } from '@/features/statistics/state/selectors'
import type { Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/** Up to this many digits fit in the large font. */
const MAX_LARGE_DIGITS = 4

/** Three numbers about the habit. */
export function StatisticBlock({
  userHabitId,
  showMaxStreak = false,
}: {
  userHabitId: number
  showMaxStreak?: boolean
}) {
  const stats = useAppSelector(state => getStatsForHabit(state, { userHabitId }))
  const { active_days = 0, completions = 0, days_streak = 0, max_days_streak = 0 } = stats ?? {}
  const streak = showMaxStreak ? max_days_streak : days_streak
  const isBigMode = [active_days, completions, streak].join('').length <= MAX_LARGE_DIGITS
  const items: [icon: Picture, value: number, name: string][] = [
    [require('../calendar.png'), active_days, 'STATISTICS.ACTIVE_DAYS'],
    [require('../done.png'), completions, 'STATISTICS.TIMES_DONE'],
    [require('../streak.png'), streak, showMaxStreak ? 'STATISTICS.HABIT_MAX_STREAK' : 'STATISTICS.HABIT_STREAK'],
  ]
  return (
    <View style={styles.row}>
      {items.map(([icon, value, name]) => (
        <View key={name} style={styles.item}>
          <Image source={icon} style={styles.icon} />
          <TextComponent style={[styles.value, isBigMode && styles.valueBig]}>{value}</TextComponent>
          <TextComponent style={[styles.name, isBigMode && styles.nameBig]}>{t(name)}</TextComponent>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around' },
  item: { flexDirection: 'row', alignItems: 'center', gap: dw(4) },
  icon: { width: dw(25), height: dw(25), resizeMode: 'contain' },
  value: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.SPRUCE, fontSize: dw(22), letterSpacing: dw(-0.57) },
  valueBig: { fontSize: dw(32), letterSpacing: dw(-0.82) },
  name: { fontSize: dw(10), lineHeight: dw(15), letterSpacing: dw(-0.26) },
  nameBig: { fontSize: dw(12) },
})
