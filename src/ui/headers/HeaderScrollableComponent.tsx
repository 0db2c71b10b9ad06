import { memo, type ReactNode } from 'react'
import { Animated, Image, StyleSheet, View } from 'react-native'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { PrevButton } from '@/ui/buttons/PrevButton'
import type { Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'
import { useGettingSize } from '@/ui/hooks/use-getting-size'
import { useBackButton } from '@/ui/screens/use-back-button'
import { HEADER_BASE_OFFSET_TITLE, HEADER_SMALL_HEIGHT } from './header-heights'
import { PAGE_HEIGHT, TITLE_SIZE, useCollapse } from './use-collapse'

type Props = {
  title?: string
  /** The background of the screen; the header shows its upper end. */
  bg: Picture
  /** How far the list under the header is scrolled. */
  scrollValue: AnimatedNodeInput
  onBackPress?: () => unknown
  /** A tab has nowhere to go back to. */
  hasBack?: boolean
  onTitlePress?: () => unknown
  /** Of the large title from the left edge. */
  titleLeft?: number
  rightContent?: ReactNode
  /** Extra height above the title. */
  offsetTitle?: number
  /** How much the header stretches for each unit that the list is pulled down. */
  bounceCof?: number
}

/** A collapsing header above a list: its large title shrinks and moves to the centre while the list scrolls. */
export const HeaderScrollableComponent = memo(function HeaderScrollableComponent({
  title,
  bg,
  scrollValue,
  onBackPress,
  hasBack = true,
  onTitlePress,
  titleLeft = dw(20),
  rightContent,
  offsetTitle = HEADER_BASE_OFFSET_TITLE,
  bounceCof = 0.5,
}: Props) {
  const { width, handleLayout } = useGettingSize({ aroundChanges: true })
  const left = titleLeft - OVERHANG
  const collapse = useCollapse({ scrollValue, offsetTitle, bounceCof, titleWidth: width ?? 0, titleLeft: left })
  useBackButton(() => onBackPress?.(), hasBack)

  return (
    <Animated.View style={[styles.frame, collapse.frame]}>
      <Animated.View style={[styles.shadow, collapse.shadow]} />
      <View style={styles.window}>
        <View style={styles.background} />
        <Animated.View style={[styles.page, collapse.content]}>
          <Image source={bg} style={styles.picture} />
          <Animated.View style={[styles.line, collapse.line]}>
            <Animated.View
              style={[styles.title, { left, maxWidth: dw(375) - 2 * left }, collapse.title]}
              onLayout={handleLayout}
            >
              <TextComponent role="heading" numberOfLines={1} onPress={onTitlePress} style={styles.titleText}>
                {title}
              </TextComponent>
            </Animated.View>
            <View style={styles.right}>{rightContent}</View>
          </Animated.View>
          {hasBack && <PrevButton onPress={onBackPress} style={styles.back} />}
        </Animated.View>
      </View>
    </Animated.View>
  )
})

/** A single line is cut off at its edges, but the hook of a "J" begins before its line. */
const OVERHANG = dw(4)

const styles = StyleSheet.create({
  frame: { position: 'absolute', top: 0, left: 0, right: 0, height: PAGE_HEIGHT, pointerEvents: 'box-none' },
  shadow: {
    ...StyleSheet.absoluteFill,
    ...createShadow({ color: COLORS.GREYISH, opacity: 0.3, radius: 4, offset: 2 }),
  },
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  // Ends before the header does: at an edge between two pixels it would show as a pale line.
  background: { ...StyleSheet.absoluteFill, bottom: 1, backgroundColor: COLORS.WHITE },
  page: { height: PAGE_HEIGHT },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: PAGE_HEIGHT },
  back: { position: 'absolute', top: HEADER_OFFSET + dw(8), left: 0 },
  line: {
    position: 'absolute',
    top: HEADER_OFFSET,
    left: 0,
    right: 0,
    height: HEADER_SMALL_HEIGHT,
    justifyContent: 'center',
    alignItems: 'flex-end',
    pointerEvents: 'box-none',
  },
  title: { position: 'absolute' },
  titleText: {
    ...FONT_STYLE.SEMI_BOLD,
    paddingHorizontal: OVERHANG,
    fontSize: TITLE_SIZE,
    letterSpacing: dw(-0.72),
  },
  right: { pointerEvents: 'box-none' },
})
