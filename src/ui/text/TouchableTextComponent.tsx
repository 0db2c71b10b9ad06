import { memo, type ReactNode } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { TouchableComponent, type TouchableProps } from '@/ui/buttons/TouchableComponent'
import { TextComponent } from './TextComponent'

type Props = Omit<TouchableProps, 'children'> & {
  text?: string
  textStyle?: StyleProp<TextStyle>
  /** Shown instead of the text. */
  TextComp?: ReactNode
}

export const TouchableTextComponent = memo(function TouchableTextComponent({
  text,
  textStyle,
  TextComp,
  ...rest
}: Props) {
  return (
    <TouchableComponent {...rest}>
      {TextComp ?? <TextComponent style={textStyle}>{text}</TextComponent>}
    </TouchableComponent>
  )
})
