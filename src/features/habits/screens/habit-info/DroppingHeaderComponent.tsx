/*
 * Draws a white bar with a centred title and a close button over its right end. SafeAreaView adds
 * the inset for the given edges around a row of dw(44), and the white background covers that inset
 * too. The parent decides when the bar is visible and what closing does.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { EDGES_TOP } from '@/ui/theme/safe-area-edges'
import { createShadow } from '@/ui/theme/shadow'
import { BtnCloseComponent } from './BtnCloseComponent'

type Props = { title: string; isCloseDisabled: boolean; onClose: () => void }

/** A header with the name and the close button, which appears when both have scrolled away. */
export const DroppingHeaderComponent = memo(function DroppingHeaderComponent(props: Props) {
  const { title, isCloseDisabled, onClose } = props
  return (
    <SafeAreaView edges={EDGES_TOP} style={styles.bar}>
      <View style={styles.row}>
        <TextComponent numberOfLines={1} style={styles.title}>
          {title}
        </TextComponent>
        <View style={styles.close}>
          <BtnCloseComponent disabled={isCloseDisabled} onPress={onClose} />
        </View>
      </View>
    </SafeAreaView>
  )
})

/**
 * The close button is positioned absolutely, so it doesn't push the title off the centre of the
 * row. The title's padding of dw(40) on both sides leaves room for it.
 */
const styles = StyleSheet.create({
  bar: {
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.GREYISH, opacity: 0.3, radius: 4, offset: 2 }),
  },
  row: { justifyContent: 'center', height: dw(44) },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    paddingHorizontal: dw(40),
    fontSize: dw(18),
    letterSpacing: -dw(0.46),
    textAlign: 'center',
  },
  close: { position: 'absolute', top: 0, right: 0, bottom: 0, justifyContent: 'center' },
})
