import { Animated, Image, StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { selectSelectorResult } from '@/features/courses/state/text-selectors'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw, SCREEN } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { PAPER_SHADOW } from '@/ui/theme/shadow'
import { FadeInVertical } from '../../../components/FadeInVertical'
import { WrapperContent } from '../../../components/WrapperContent'
import type { PageProps } from './page-props'

/** Shows the answers to the chapter's questions as one text. */
export function SelectorResultPage({ data, button, animValue, userHabitId }: PageProps<'selector_result'>) {
  const { highlight_icon, highlight_title } = data.content
  const result = useAppSelector(state => selectSelectorResult(state, { userHabitId }))
  return (
    <>
      <Animated.Image source={IMAGES.BG_SELECT_RESULT} style={[styles.background, { opacity: animValue }]} />
      <WrapperContent button={button} style={styles.content}>
        <FadeInVertical progress={animValue} window={[0, 0.6]} style={styles.card}>
          <Image source={require('../coach.png')} style={styles.coach} />
          <View style={styles.head}>
            {highlight_icon ? <CachedImage source={{ uri: highlight_icon }} style={styles.icon} /> : null}
            <TextComponent role="heading" style={styles.title}>
              {highlight_title}
            </TextComponent>
          </View>
          <TextComponent style={styles.result}>{result.trim()}</TextComponent>
        </FadeInVertical>
      </WrapperContent>
    </>
  )
}

const styles = StyleSheet.create({
  background: { position: 'absolute', bottom: 0, left: 0, width: SCREEN.width, height: SCREEN.height },
  content: { justifyContent: 'flex-start', paddingTop: dh(125) },
  card: {
    alignSelf: 'center',
    width: dw(345),
    padding: dw(22),
    borderRadius: dw(15),
    borderTopLeftRadius: 0,
    backgroundColor: COLORS.WHITE,
    ...PAPER_SHADOW,
  },
  coach: {
    position: 'absolute',
    bottom: '100%',
    left: 0,
    width: dw(72),
    height: dw(72),
    marginBottom: dw(8),
    borderWidth: dw(4),
    borderRadius: dw(36),
    borderColor: COLORS.WHITE,
    backgroundColor: COLORS.WHITE,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: dw(9), marginBottom: dh(8) },
  icon: { width: dw(39), height: dw(40) },
  title: { ...FONT_STYLE.SEMI_BOLD, flexShrink: 1, fontSize: dw(20), letterSpacing: dw(-0.51) },
  result: {
    ...FONT_STYLE.SEMI_BOLD_ITALIC,
    color: COLORS.DARK_AQUA,
    fontSize: dw(20),
    lineHeight: dw(30),
    letterSpacing: dw(-0.51),
  },
})
