import { StyleSheet, View } from 'react-native'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { between } from '@/ui/animations/between'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { LinearGradient } from '@/ui/pictures/LinearGradient'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dh, dw, HEADER_HEIGHT, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { VERTICAL_GRADIENT } from '@/ui/theme/gradients'
import { FadeInVertical } from '../../../components/FadeInVertical'
import { WrapperContent } from '../../../components/WrapperContent'
import type { PageProps } from './page-props'

const FROM_ABOVE = dh(-30)

/** The last page of a module, with a picture that starts at the top of the screen. */
export function ModuleEndPage({ data, button, animValue }: PageProps<'module_complete'>) {
  const { image, title, text } = data.content
  const common = { progress: animValue, offset: FROM_ABOVE }
  return (
    <View style={styles.page}>
      <EndPicture image={image} opacity={between(animValue, 0, 0.33)} />
      <WrapperContent button={button} style={styles.texts}>
        <FadeInVertical {...common} window={[0.33, 0.66]}>
          <TextComponent role="heading" style={styles.title}>
            {title}
          </TextComponent>
        </FadeInVertical>
        <FadeInVertical {...common} window={[0.66, 1]}>
          <TextComponent style={styles.text}>{text}</TextComponent>
        </FadeInVertical>
      </WrapperContent>
    </View>
  )
}

export const EndPicture = ({ image, opacity = 1 }: { image?: string; opacity?: AnimatedNodeInput | number }) => (
  <>
    <CachedImage isAnimated source={{ uri: image }} resizeMode="cover" style={[styles.picture, { opacity }]} />
    <LinearGradient {...VERTICAL_GRADIENT} colors={GRADIENT} style={styles.mist} />
  </>
)

/** A gradient over the bottom of the picture, which keeps the overlapping title readable. */
const GRADIENT = [getColorAlpha(COLORS.VERY_LIGHT_PINK_FIVE, 0), COLORS.VERY_LIGHT_PINK_FIVE] as const
const GRADIENT_HEIGHT = dw(80)

const styles = StyleSheet.create({
  page: { flexGrow: 1, marginTop: -HEADER_HEIGHT - HEADER_OFFSET },
  picture: { position: 'absolute', top: 0, left: 0, width: dw(375), height: dw(400) },
  mist: { position: 'absolute', top: dw(401) - GRADIENT_HEIGHT, left: 0, right: 0, height: GRADIENT_HEIGHT },
  texts: { marginTop: dh(-20) },
  title: {
    ...FONT_STYLE.BOLD,
    marginTop: dh(350),
    fontSize: dh(28),
    letterSpacing: dw(-0.72),
    textAlign: 'center',
  },
  text: {
    marginHorizontal: dw(25),
    fontSize: dw(22),
    lineHeight: dw(30),
    letterSpacing: dw(-0.57),
    textAlign: 'center',
  },
})
