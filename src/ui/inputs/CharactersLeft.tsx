import { t } from '@/core/texts'
import { TextComponent, type TextComponentProps } from '@/ui/text/TextComponent'

type Props = Omit<TextComponentProps, 'children'> & { count: number }

/** How many characters still fit into a field. Screen readers say what the bare number means. */
export const CharactersLeft = ({ count, ...text }: Props) => (
  <TextComponent {...text} role="img" aria-label={t('CONTROLS.CHARACTERS_LEFT', { count })}>
    {count}
  </TextComponent>
)
