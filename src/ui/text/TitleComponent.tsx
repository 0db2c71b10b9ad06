import { StyleSheet, type TextStyle } from 'react-native'
import { TextComponent, type TextComponentProps } from './TextComponent'

/** The centred title of a screen, with balanced line breaks. */
export function TitleComponent({ style, ...rest }: TextComponentProps) {
  return (
    <TextComponent
      role="heading"
      textBreakStrategy="balanced"
      lineBreakStrategyIOS="push-out"
      {...rest}
      style={[styles.title, style]}
    />
  )
}

const styles = StyleSheet.create({
  // Browsers read the breaks here.
  title: { textAlign: 'center', textWrap: 'balance' } as TextStyle,
})
