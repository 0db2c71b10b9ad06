/*
 * Lays out the image that is shared: the habit block, the number tiles and a branded foot on white
 * paper. It reuses the page's own components with isDummy set, and the screen reaches the paper
 * through the ref it passes in. The whole layout is mounted for real but stays out of sight, out
 * of reach of touches and hidden from screen readers.
 */
import { memo, type Ref } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw, WINDOW } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HabitBlock } from './header/HabitBlock'
import { StatisticComponent } from './tiles/StatisticComponent'

type Props = { ref?: Ref<View>; userHabit: UserHabitMerged | null; userHabitId: number | null; progress: number }

/** The picture for sharing the statistics. Rendered outside the visible area. */
export const SharePicture = memo(function SharePicture({ ref, userHabit, userHabitId, progress }: Props) {
  // The ref belongs to the inner paper, while the offset and the zero opacity belong to its
  // parent, so the paper's own styles are those of a visible view. Without collapsable={false},
  // Android may flatten the paper away and leave no native view behind the ref.
  return (
    <View aria-hidden style={styles.beside}>
      <View ref={ref} collapsable={false} style={styles.paper}>
        <HabitBlock isDummy userHabit={userHabit} progress={progress} />
        <StatisticComponent isDummy userHabitId={userHabitId} />
        <ShareLogoComponent />
      </View>
    </View>
  )
})

/**
 * The coast image comes first and fills the foot, so the slogan and the coach are drawn over it.
 */
function ShareLogoComponent() {
  return (
    <View style={styles.foot}>
      <Image source={require('./share-foot.webp')} style={styles.coast} />
      <TextComponent style={styles.slogan}>
        {t<string>('HABIT_STATS.SHARE_LOGO.MAIN')}{' '}
        <TextComponent style={styles.name}>{t('HABIT_STATS.SHARE_LOGO.TARVO')}</TextComponent>
      </TextComponent>
      <Image source={require('./coach.png')} style={styles.coach} />
    </View>
  )
}

const styles = StyleSheet.create({
  beside: {
    position: 'absolute',
    bottom: 30,
    left: WINDOW.width,
    width: WINDOW.width,
    opacity: 0,
    pointerEvents: 'none',
  },
  paper: { paddingTop: dw(5), backgroundColor: COLORS.WHITE },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: dw(96),
    paddingTop: dw(20),
    paddingHorizontal: dw(15),
  },
  coast: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  slogan: { fontSize: dw(14) },
  name: { ...FONT_STYLE.BOLD, color: COLORS.SPRUCE, fontSize: dw(20) },
  coach: { width: dw(40), height: dw(40), marginLeft: dw(6), resizeMode: 'contain' },
})
