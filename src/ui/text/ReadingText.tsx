import { GROWING_IN_BROWSERS, LARGEST_READING_ZOOM } from '@/ui/theme/fonts'
import { TextComponent, type TextComponentProps } from './TextComponent'

/** A text to read. It needs room to grow with the phone's font size. */
export const ReadingText = ({ style, ...rest }: TextComponentProps) => (
  <TextComponent maxFontSizeMultiplier={LARGEST_READING_ZOOM} {...rest} style={[GROWING_IN_BROWSERS, style]} />
)
