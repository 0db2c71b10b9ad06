import { StyleSheet } from 'react-native'
import { BALANCED_LINES } from './balanced-lines'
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
  title: { textAlign: 'center', ...BALANCED_LINES },
})
