/*
 * Draws a header of fixed height that lies over the scrolling content, with a back button, a title
 * and free space for content on the right. The scroll offset drives only the opacity of the
 * shadow, so scrolling needs no render here. The header is positioned absolutely and takes no room
 * in the layout, so the content has to leave space for it.
 */
import { memo, type ReactNode } from 'react'
import { Animated, Image, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { between } from '@/ui/animations/between'
import { PrevButton } from '@/ui/buttons/PrevButton'
import type { Picture } from '@/ui/pictures/images'
import { useBackButton } from '@/ui/screens/use-back-button'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw, WINDOW } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'
import { HEADER_SMALL_HEIGHT } from './header-heights'

type Props = {
  title: string
  /** The background of the screen; the header shows its upper end. */
  bg: Picture
  /** How far the content under the header is scrolled. */
  scrollValue: AnimatedNodeInput
  /** Also called for the system's back button. */
  onBackPress: () => void
  rightContent?: ReactNode
}

/** A header above scrolling content. It gets a shadow once the content is scrolled. */
export const HeaderScrollableSmallComponent = memo(function HeaderScrollableSmallComponent(props: Props) {
  const { title, bg, scrollValue, onBackPress, rightContent } = props
  const { top } = useSafeAreaInsets()
  // The button in the row and the system's back button share one handler, so both ways of leaving
  // behave alike.
  useBackButton(onBackPress)

  // The shadow comes in over the first dw(44) of scrolling, the height of the row without the safe
  // area.
  const opacity = between(scrollValue, 0, HEADER_SMALL_HEIGHT)
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <Animated.View style={[styles.shadow, { opacity }]} />
      <View style={styles.background}>
        <Image source={bg} style={styles.picture} />
      </View>
      <View style={styles.row}>
        <View style={styles.side}>
          <PrevButton onPress={onBackPress} />
        </View>
        <TextComponent role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </TextComponent>
        <View style={[styles.side, styles.right]}>{rightContent}</View>
      </View>
    </View>
  )
})

/**
 * The shadow is a sibling of the background, not its child, because `overflow: 'hidden'` there
 * would cut it off. The same clipping reduces a picture of window size to its upper end.
 */
const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  shadow: {
    ...StyleSheet.absoluteFill,
    ...createShadow({ color: COLORS.GREYISH, opacity: 0.3, radius: 4, offset: 2 }),
  },
  background: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: COLORS.WHITE },
  picture: { width: WINDOW.width, height: WINDOW.height },
  row: { flexDirection: 'row', alignItems: 'center', height: HEADER_SMALL_HEIGHT },
  side: { flex: 1 },
  right: { alignItems: 'flex-end' },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18), letterSpacing: dw(-0.46) },
})
