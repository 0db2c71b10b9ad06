import { StyleSheet, type StyleProp, type TextStyle } from 'react-native'
import { TextComponent } from '@/ui/text/TextComponent'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/** What a page asks, above its answers. */
export const PageTitle = ({ text, style }: { text?: string; style?: StyleProp<TextStyle> }) => (
  <TextComponent
    role="heading"
    textBreakStrategy="balanced"
    lineBreakStrategyIOS="push-out"
    style={[styles.title, style]}
  >
    {text}
  </TextComponent>
)

const styles = StyleSheet.create({
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    alignSelf: 'center',
    width: dw(325),
    fontSize: dw(26),
    lineHeight: dw(35),
    letterSpacing: dw(-0.67),
    textAlign: 'center',
    // Lines of even length; browsers read it here.
    textWrap: 'balance',
  } as TextStyle,
})
