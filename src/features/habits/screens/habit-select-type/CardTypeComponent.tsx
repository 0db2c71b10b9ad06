/*
 * Draws a card with a picture, a title and a description, the whole content of which can be
 * pressed. It holds no state and leaves the press to the parent.
 */
import { memo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'

/**
 * `picture` is a number because `require` returns a bundled image as a numeric id in React Native.
 */
type Props = { title: string; description: string; picture: number; onPress: () => void }

export const CardTypeComponent = memo(function CardTypeComponent({ title, description, picture, onPress }: Props) {
  // The outer view carries the shadow and the white background, while the touchable inside fills
  // it, so the padding around the texts also reacts to a press.
  return (
    <View style={styles.card}>
      <TouchableComponent onPress={onPress} style={styles.content}>
        <Image source={picture} style={styles.picture} />
        <TextComponent style={styles.title}>{title}</TextComponent>
        <View style={styles.container}>
          <TextComponent style={styles.description}>{description}</TextComponent>
        </View>
      </TouchableComponent>
    </View>
  )
})

/**
 * Cards placed side by side share the width through `flex: 1`. If one description is longer, the
 * row stretches the other card to the same height; its description box then takes the spare room
 * and centres the text there.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    marginHorizontal: dw(7.5),
    borderRadius: dw(15),
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.PROPER_BLACK, opacity: 0.1, radius: 15 }),
  },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    paddingHorizontal: dw(15),
    paddingVertical: dw(25),
    // Also rounds the focus outline.
    borderRadius: dw(15),
  },
  picture: { width: dw(130), height: dw(90), resizeMode: 'contain' },
  title: { ...FONT_STYLE.SEMI_BOLD, marginTop: dw(13), fontSize: dw(16), letterSpacing: -dw(0.41) },
  container: { flexGrow: 1, justifyContent: 'center', marginTop: dw(5) },
  description: { fontSize: dw(12), lineHeight: dw(20.04), letterSpacing: -dw(0.31), textAlign: 'center' },
})
