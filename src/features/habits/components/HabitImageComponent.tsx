/*
 * Draws a framed picture and, for habits, a white circle with the icon over it. A routine's `icon`
 * is the picture itself and fills the frame; a habit's goes into the circle, and its background
 * comes from the bundled list. The picture, the empty layer over it and the circle are shared
 * elements whose ids end in the same key.
 */
import { memo } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import { CachedImage } from '@/ui/pictures/CachedImage'
import type { Picture } from '@/ui/pictures/images'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { createShadow } from '@/ui/theme/shadow'
import { TYPES_HABIT } from '../state/habit-constants'
import type { HabitType } from '../state/records'

type Props = {
  /**
   * For a habit, the remainder chooses the background: with ten pictures, 23 gives index 3, which
   * is `bg-3`, and 11 gives index 1, which is `bg-10`. Adding a picture changes the divisor and
   * thus the background of many habits. An id of -1 would find none.
   */
  habitId: number
  /** URL of the habit's icon, or of the routine's picture. */
  icon: string
  type: HabitType
  keyShare?: string
  style?: StyleProp<ViewStyle>
  styleImage?: StyleProp<ViewStyle>
}

// A habit's background is chosen by index, so don't change the order.
const BACKGROUNDS: Picture[] = [
  require('./grounds/bg-1.webp'),
  require('./grounds/bg-10.webp'),
  require('./grounds/bg-2.webp'),
  require('./grounds/bg-3.webp'),
  require('./grounds/bg-4.webp'),
  require('./grounds/bg-5.webp'),
  require('./grounds/bg-6.webp'),
  require('./grounds/bg-7.webp'),
  require('./grounds/bg-8.webp'),
  require('./grounds/bg-9.webp'),
]

/** The picture at the top of a card and its page. Habits share a few backgrounds; routines have their own pictures. */
export const HabitImageComponent = memo(function HabitImageComponent(props: Props) {
  // `habitId` must be destructured before `keyShare`, whose default reads it.
  const { habitId, icon, type, keyShare = habitId, style, styleImage } = props
  const isRoutine = type === TYPES_HABIT.ROUTINE
  return (
    <View style={[styles.frame, style]}>
      <SharedElement id={`${ID.PREVIEW}/${keyShare}`} style={styles.fill}>
        <CachedImage
          source={isRoutine ? { uri: icon } : BACKGROUNDS[habitId % BACKGROUNDS.length]}
          resizeMode="cover"
          style={[styles.fill, styleImage]}
        />
      </SharedElement>
      <SharedElement id={`${ID.EMPTY_PREVIEW}/${keyShare}`} style={styles.empty} />
      {!isRoutine && (
        <SharedElement id={`${ID.ICON}/${keyShare}`} style={styles.circle}>
          <CachedImage source={{ uri: icon }} resizeMode="contain" style={styles.icon} />
        </SharedElement>
      )}
    </View>
  )
})

/**
 * The frame clips its content, so the rounded corners that CatalogueCard passes in `style` also
 * cut the picture.
 */
const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', width: dw(345), height: dw(100), overflow: 'hidden' },
  fill: StyleSheet.absoluteFill,
  empty: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: dw(70),
    height: dw(70),
    borderRadius: dw(35),
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.PROPER_BLACK, opacity: 0.2, radius: 3, offset: 1 }),
  },
  icon: { width: dw(48), height: dw(48) },
})
