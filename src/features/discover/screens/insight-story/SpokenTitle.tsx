import { t } from '@/core/texts'
import { UnseenText } from '@/ui/text/UnseenText'

type Props = { title: string; slide: number; count: number }

/** The words of a story are part of its pictures, so screen readers get its title and the number of the slide. */
export const SpokenTitle = ({ title, slide, count }: Props) => (
  <>
    <UnseenText role="heading">{title}</UnseenText>
    <UnseenText aria-live="polite">{t('CONTROLS.SLIDE', { slide, count })}</UnseenText>
  </>
)
