import { Image, StyleSheet, View } from 'react-native'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { IMAGES } from '@/ui/pictures/images'
import { BALANCED_LINES } from '@/ui/text/balanced-lines'
import { HtmlParser } from '@/ui/text/HtmlParser'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { PAPER_SHADOW } from '@/ui/theme/shadow'
import { FadeInVertical } from '../../../components/FadeInVertical'
import { WrapperContent } from '../../../components/WrapperContent'
import type { PageProps } from './page-props'

const FROM_ABOVE = dh(-30)

/** Shows the exercise that was just completed. */
export function ExerciseCompletePage({ data, button, animValue }: PageProps<'exercise_complete'>) {
  const { title, icon, exercise_name, text } = data.content
  const common = { progress: animValue, offset: FROM_ABOVE }
  return (
    <WrapperContent button={button} style={styles.column}>
      <FadeInVertical {...common} window={[0, 0.33]}>
        <TextComponent role="heading" style={styles.title}>
          {title}
        </TextComponent>
      </FadeInVertical>
      <FadeInVertical {...common} window={[0.33, 0.66]} style={styles.disc}>
        <CachedImage source={{ uri: icon }} resizeMode="contain" style={styles.icon} />
      </FadeInVertical>
      <FadeInVertical {...common} window={[0.33, 0.66]} style={styles.exercise}>
        <Image source={IMAGES.ICON_DONE_GREEN} style={styles.tick} />
        <TextComponent style={styles.name}>{exercise_name}</TextComponent>
      </FadeInVertical>
      <FadeInVertical {...common} window={[0.66, 1]}>
        <View style={styles.text}>
          <HtmlParser html={text} baseFontStyle={TEXT} />
        </View>
      </FadeInVertical>
    </WrapperContent>
  )
}

const TEXT = { fontSize: dw(20), lineHeight: dw(30), textAlign: 'center' } as const
const DISC = dh(117)

const styles = StyleSheet.create({
  // Below the confetti in the background picture.
  column: { alignItems: 'center', justifyContent: 'flex-start', paddingTop: dh(160), paddingHorizontal: dw(25) },
  title: { ...FONT_STYLE.BOLD, fontSize: dh(28), letterSpacing: dw(-0.72), textAlign: 'center' },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC,
    height: DISC,
    marginTop: dh(24),
    borderRadius: DISC / 2,
    backgroundColor: COLORS.WHITE,
    ...PAPER_SHADOW,
  },
  icon: { width: dh(67), height: dh(69) },
  exercise: { flexDirection: 'row', alignItems: 'center', gap: dw(8), marginTop: dh(24) },
  tick: { width: dh(16), height: dh(12) },
  name: { ...FONT_STYLE.SEMI_BOLD, flexShrink: 1, fontSize: dh(20), letterSpacing: dw(-0.51) },
  text: { marginTop: dh(8), ...BALANCED_LINES },
})
