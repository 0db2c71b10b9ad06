/*
 * Draws the icon, the milestone star and the texts of a checkable row, while CheckItemComponent
 * draws the box. It has no state of its own: the animated values come in as props and change
 * without a new render.
 */
import { memo } from 'react'
import { Animated, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HabitImgComponent } from '../../components/HabitImgComponent'
import { MILESTONE_SIZE, MilestoneComponent } from '../../components/MilestoneComponent'
import type { useMilestoneStar } from './use-milestone-star'

/**
 * The last part takes whatever useMilestoneStar returns, because CheckItemComponent spreads that
 * result into the props. A change to the hook's result therefore changes this type too.
 */
type Props = {
  title: string
  description?: string | null
  habitId?: number | null
  iconActive: string
  iconInactive: string
  /**
   * True if the day can't be tracked and the box is unchecked. A row that is already done keeps
   * its active icon and normal text colour.
   */
  isLocked: boolean
  /**
   * Runs from 0 to 1 after a check has settled, and is set back to 0 before each run.
   */
  iconProgress: Animated.Value
  styleTitle?: StyleProp<TextStyle>
} & ReturnType<typeof useMilestoneStar>

/** Icon and texts beside the checkbox. Memoised, so that a tap only re-renders the box. */
export const CheckItemFace = memo(function CheckItemFace(props: Props) {
  // A null reachedMilestone means no star. The test below is against null, so a count of 0 would
  // still be drawn.
  const { title, description, habitId, isLocked, animatedStyles, iconProgress, reachedMilestone } = props
  return (
    <>
      <View style={styles.icon}>
        <Animated.View style={animatedStyles.icon}>
          <HabitImgComponent
            habitId={habitId}
            iconActive={props.iconActive}
            iconInactive={props.iconInactive}
            isActive={!isLocked}
            animProgressValue={iconProgress}
            style={styles.icon}
          />
        </Animated.View>
        {reachedMilestone !== null ? (
          <Animated.View style={[styles.star, animatedStyles.star]}>
            <MilestoneComponent isActive count={reachedMilestone} size={MILESTONE_SIZE.M} />
          </Animated.View>
        ) : null}
      </View>
      {/* The label of the checkbox says the same. */}
      <View aria-hidden style={styles.texts}>
        <TextComponent style={[styles.title, isLocked && styles.pale, props.styleTitle]}>{title}</TextComponent>
        {description ? (
          <TextComponent style={[styles.description, isLocked && styles.pale]}>{description}</TextComponent>
        ) : null}
      </View>
    </>
  )
})

/**
 * The star is out of the layout and sticks out of the icon's top left corner by dw(8), so its
 * appearance moves nothing.
 */
const styles = StyleSheet.create({
  icon: { width: dw(40), height: dw(40) },
  star: { position: 'absolute', top: dw(-8), left: dw(-8), pointerEvents: 'none' },
  texts: { flex: 1, marginHorizontal: dw(12) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18), lineHeight: dw(24) },
  description: { marginTop: dw(2), fontSize: dw(12), lineHeight: dw(17) },
  pale: { color: COLORS.LIGHT_PEACH_TWO },
})
