import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'

type Props = { title: string; slide: number; count: number }

/** The words of a story are part of its pictures, so screen readers get its title and the number of the slide. */
export const SpokenTitle = ({ title, slide, count }: Props) => (
  <View aria-live="polite" style={styles.place}>
    <TextComponent role="heading" numberOfLines={1} style={styles.text}>
      {title}
    </TextComponent>
    <TextComponent style={styles.text}>{t('CONTROLS.SLIDE', { slide, count })}</TextComponent>
  </View>
)

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  // Phones don't read views with an opacity of 0.
  text: { color: COLORS.TRANSPARENT },
})
