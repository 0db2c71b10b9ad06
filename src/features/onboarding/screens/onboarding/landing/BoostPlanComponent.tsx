/*
 * Shows a title that depends on the category above a ticked list that is the same for both kinds
 * of plan, all on a background picture.
 */
import { Image, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import type { OnboardingCategory } from '@/features/onboarding/state/goals'
import { IMAGES, type Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/**
 * Rendered before the texts and positioned absolutely, so it lies behind them and adds no height
 * to the block.
 */
const BACKGROUND = require('../landing-boost.webp') as Picture

/** What the plan includes. */
export function BoostPlanComponent({ category }: { category: OnboardingCategory }) {
  // The category becomes the end of the title's key, so each category needs a text of its own. The
  // list's text has to be an array, because the type argument isn't checked at run time and `map`
  // is called on the result.
  return (
    <View style={styles.block}>
      <Image source={BACKGROUND} resizeMode="cover" style={styles.background} />
      <TextComponent style={styles.title}>{t(`ONBOARDING.LANDING.PLAN.BOOST_TITLE_${category}`)}</TextComponent>
      <BoostListComponent data={t<string[]>('ONBOARDING.LANDING.PLAN.BOOST_LIST')} />
    </View>
  )
}

/**
 * The text itself is the React key, so two equal entries in the list would clash.
 */
function BoostListComponent({ data }: { data: string[] }) {
  return (
    <View style={styles.list}>
      {data.map(text => (
        <View key={text} style={styles.item}>
          <Image source={IMAGES.ICON_DONE_GREEN} style={styles.tick} />
          <TextComponent style={styles.text}>{text}</TextComponent>
        </View>
      ))}
    </View>
  )
}

/**
 * Items are half as wide as the list and wrap, which gives two columns: five entries fill three
 * rows, the last with one item.
 */
const styles = StyleSheet.create({
  block: { paddingVertical: dw(35), paddingHorizontal: dw(20) },
  background: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, width: '100%', height: '100%' },
  title: { ...FONT_STYLE.BOLD, fontSize: dw(18), textAlign: 'center' },
  list: { flexDirection: 'row', flexWrap: 'wrap', marginTop: dw(12) },
  item: { flexDirection: 'row', alignItems: 'center', gap: dw(8), width: '50%', paddingVertical: dw(6) },
  tick: { width: dw(16), height: dw(12) },
  text: { flexShrink: 1, fontSize: dw(16) },
})
