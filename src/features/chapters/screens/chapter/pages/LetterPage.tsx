import { useMemo, useState } from 'react'
import { Animated, Image, StyleSheet, View, type LayoutChangeEvent } from 'react-native'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { between } from '@/ui/animations/between'
import type { Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import type { PageProps } from './page-props'

/** A letter that slides out of its envelope, and back in when the page is left. */
export function LetterPage({ data: { content }, animValue }: PageProps<'letter'>) {
  const [textHeight, setTextHeight] = useState(0)
  const handleTextLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const height = layout.height + dh(20, true)
    if (Math.abs(height - textHeight) > 1) setTextHeight(height)
  }
  const motion = useMemo(() => getMotion(animValue), [animValue])
  const envelope = [styles.envelope, { top: ABOVE + textHeight }]
  return (
    // Clips the moving parts, otherwise browsers show a scrollbar meanwhile.
    <View style={[styles.page, { minHeight: ABOVE + textHeight + ENVELOPE_VISIBLE }]}>
      <Animated.View style={[styles.parts, motion.page]}>
        <Image source={ENVELOPE_BACK} style={envelope} />
        <Animated.View style={motion.letter}>
          <LetterText {...content} paperHeight={ABOVE + textHeight + POCKET} onTextLayout={handleTextLayout} />
        </Animated.View>
        <Image source={ENVELOPE_FRONT} style={envelope} />
      </Animated.View>
    </View>
  )
}

type LetterTextProps = PageProps<'letter'>['data']['content'] & {
  paperHeight: number
  onTextLayout: (event: LayoutChangeEvent) => void
}

const LetterText = ({ title, text, signature, photo, paperHeight, onTextLayout }: LetterTextProps) => (
  <>
    <Image source={PAPER} resizeMode="stretch" style={[styles.paper, { minHeight: paperHeight }]} />
    <View style={styles.message} onLayout={onTextLayout}>
      <TextComponent role="heading" style={styles.title}>
        {title}
      </TextComponent>
      <TextComponent style={styles.text}>{text}</TextComponent>
      <View style={styles.foot}>
        <TextComponent style={styles.signature}>{signature}</TextComponent>
        <Image source={{ uri: photo }} style={styles.photo} />
      </View>
    </View>
  </>
)

const getMotion = (progress: AnimatedNodeInput) => ({
  page: { opacity: between(progress, 0, 0.3), transform: [{ translateY: between(progress, 0, 0.3, dh(20), 0) }] },
  letter: {
    opacity: between(progress, 0.2, 0.4),
    transform: [{ translateY: between(progress, 0.3, 1, dh(450, true), -ABOVE) }],
  },
})

const ENVELOPE_BACK = require('../letter/envelope-back.webp') as Picture
const ENVELOPE_FRONT = require('../letter/envelope-front.webp') as Picture
const PAPER = require('../letter/paper.webp') as Picture
/** The paper starts a little above the page. */
const ABOVE = dh(20, true)
/** How far the paper stays in the envelope at least, regardless of the letter's length. */
const POCKET = dw(200)
/** The visible height of the envelope. The rest may be below the screen. */
const ENVELOPE_VISIBLE = dw(220)

const TEXT = { ...FONT_STYLE.ITALIC, fontSize: dw(20), lineHeight: dw(30) }

const styles = StyleSheet.create({
  page: { flexGrow: 1, marginTop: -ABOVE, overflow: 'hidden' },
  parts: { flexGrow: 1, paddingTop: ABOVE },
  envelope: { position: 'absolute', left: 0, width: dw(375), height: dw(314) },
  paper: {
    position: 'absolute',
    left: dw(5),
    width: dw(375),
    height: dw(590),
    transform: [{ rotate: '-1deg' }],
  },
  message: { justifyContent: 'center', minHeight: dh(350), marginTop: dh(70), marginHorizontal: dw(35) },
  title: { ...FONT_STYLE.SEMI_BOLD_ITALIC, fontSize: dw(24), lineHeight: dw(32) },
  text: { ...TEXT, marginTop: dh(10) },
  foot: { flexDirection: 'row', alignItems: 'center', marginTop: dh(14) },
  signature: { ...TEXT, flex: 1, textAlign: 'right' },
  photo: { width: dw(35), height: dw(35), marginLeft: dw(10), borderRadius: dw(17.5) },
})
