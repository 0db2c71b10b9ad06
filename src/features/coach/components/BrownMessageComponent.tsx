import { memo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { TextComponent } from '@/ui/text/TextComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'

type Props = {
  title: string
  message: string
  /** Shown beside the button, such as the step of a tour. */
  subMessage?: string
  btnText: string
  disabledBtn?: boolean
  onPressBtn: () => void
  /** The bubble points to the left instead of the right. */
  fromLeft?: boolean
}

/** The coach's message bubble on guided tours. */
export const BrownMessageComponent = memo(function BrownMessageComponent(props: Props) {
  const { title, message, subMessage, btnText, disabledBtn = false, onPressBtn, fromLeft = false } = props
  return (
    // The focus stays on the button while the steps of a tour change.
    <View aria-live="polite" style={[styles.bubble, fromLeft ? styles.cornerLeft : styles.cornerRight]}>
      <Image source={require('./bubble-brown-part.png')} style={[styles.tail, fromLeft ? styles.left : styles.right]} />
      <TextComponent role="heading" style={styles.title}>
        {title}
      </TextComponent>
      <TextComponent style={styles.message}>{message}</TextComponent>
      <View style={styles.row}>
        {subMessage ? <TextComponent style={styles.subMessage}>{subMessage}</TextComponent> : null}
        <TouchableTextComponent
          text={btnText}
          disabled={disabledBtn}
          onPress={onPressBtn}
          hitSlop={HIT_SLOP_10}
          style={styles.button}
          textStyle={styles.caption}
        />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  bubble: { padding: dw(15), borderRadius: dw(15), backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR },
  cornerLeft: { borderBottomLeftRadius: 0 },
  cornerRight: { borderBottomRightRadius: 0 },
  tail: { position: 'absolute', bottom: 0, width: dw(15), height: dw(29), resizeMode: 'stretch' },
  // Rotated instead of `scaleX: -1`, because Chromium darkens the background of pictures with a negative scale.
  left: { left: dw(-14), transform: [{ rotateY: '180deg' }] },
  right: { right: dw(-14) },
  title: { ...FONT_STYLE.SEMI_BOLD, marginBottom: dw(6), lineHeight: dw(19.07) },
  message: { marginBottom: dw(10), lineHeight: dw(22) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  subMessage: { flex: 1, marginRight: dw(10) },
  button: {
    paddingHorizontal: dw(32),
    paddingVertical: dw(8),
    borderRadius: 9999,
    backgroundColor: COLORS.SEA_2,
  },
  caption: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.VERY_LIGHT_PINK_FOUR, fontSize: dw(12), lineHeight: dw(16.37) },
})
