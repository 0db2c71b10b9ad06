import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import type { OnboardingCategory } from '@/features/onboarding/state/goals'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

const CIRCLE_TYPES = { LARGE: 'large', SMALL: 'small' } as const

// SAMPLES: nobody has asked our users yet. Replace them by real results before this step is shown to people.
const DATA = [
  { text: 'A', type: CIRCLE_TYPES.SMALL, percent: '68%' },
  { text: 'B', type: CIRCLE_TYPES.LARGE, percent: '85%' },
  { text: 'C', type: CIRCLE_TYPES.SMALL, percent: '53%' },
]

/** Results of other people with their plan. */
export function StatisticsComponent({ category }: { category: OnboardingCategory }) {
  return (
    <View style={styles.block}>
      <TextComponent style={styles.title}>{t('ONBOARDING.LANDING.STATISTICS.TITLE')}</TextComponent>
      <View style={styles.row}>
        {DATA.map(({ text, type, percent }) => {
          const look = type === CIRCLE_TYPES.LARGE ? large : small
          return (
            <View key={text} style={look.entry}>
              <View style={look.circle}>
                <TextComponent style={look.percent}>{percent}</TextComponent>
              </View>
              <TextComponent style={look.text}>{t(`ONBOARDING.LANDING.STATISTICS.${category}.${text}`)}</TextComponent>
            </View>
          )
        })}
      </View>
      <TextComponent style={styles.note}>{t('ONBOARDING.LANDING.STATISTICS.SUBTITLE')}</TextComponent>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: dw(15) },
  title: { ...FONT_STYLE.BOLD, fontSize: dw(18), textAlign: 'center' },
  row: { flexDirection: 'row', marginTop: dw(20) },
  note: { marginTop: dw(15), fontSize: dw(10), textAlign: 'center' },
})
const circle = { alignItems: 'center', justifyContent: 'center', marginBottom: dw(8) } as const
const large = StyleSheet.create({
  entry: { alignItems: 'center', width: '50%' },
  circle: { ...circle, width: dw(80), height: dw(80), borderRadius: dw(40), backgroundColor: COLORS.FADED_ORANGE },
  percent: { ...FONT_STYLE.BOLD, color: COLORS.WHITE, fontSize: dw(28) },
  text: { ...FONT_STYLE.BOLD, fontSize: dw(18), textAlign: 'center' },
})
const small = StyleSheet.create({
  entry: { flex: 1, alignItems: 'center', marginTop: dh(32) },
  circle: { ...circle, width: dw(60), height: dw(60), borderRadius: dw(30), backgroundColor: COLORS.BLUE_GREEN },
  percent: { ...FONT_STYLE.BOLD, color: COLORS.WHITE, fontSize: dw(22) },
  text: { fontSize: dw(14), textAlign: 'center' },
})
