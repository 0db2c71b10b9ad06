/*
 * Draws a row of radio buttons for the content language. It keeps no state: the parent passes the
 * current language and receives the chosen one through onPress, so the dot moves once the parent
 * passes a new lang.
 */
import { StyleSheet, View } from 'react-native'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import type { Language } from './request'

/**
 * The order here is the order on screen. A further language has to be added to the Language type
 * first, or its value won't compile.
 */
const LANGUAGES: { label: string; value: Language }[] = [
  { label: 'EN', value: 'en' },
  { label: 'RU', value: 'ru' },
]

type Props = { lang: Language; onPress: (lang: Language) => void }

export const Languages = ({ lang, onPress }: Props) => (
  <View style={styles.row}>
    <TextComponent style={styles.title}>Lang</TextComponent>
    {LANGUAGES.map(item => (
      <Item key={item.value} item={item} isActive={item.value === lang} onPress={onPress} />
    ))}
  </View>
)

type ItemProps = { item: (typeof LANGUAGES)[number]; isActive: boolean; onPress: Props['onPress'] }

/**
 * A press reports the value, not the label, so RU yields 'ru'. The dot is mounted only while
 * active, inside a ring of fixed size, so the row doesn't shift.
 */
const Item = ({ item: { label, value }, isActive, onPress }: ItemProps) => (
  <TouchableComponent role="radio" aria-checked={isActive} onPress={() => onPress(value)} style={styles.item}>
    <View style={styles.ring}>{isActive && <View style={styles.dot} />}</View>
    <TextComponent>{label}</TextComponent>
  </TouchableComponent>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: dw(20) },
  title: FONT_STYLE.SEMI_BOLD,
  item: { flexDirection: 'row', alignItems: 'center', gap: dw(6), paddingVertical: dw(8) },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: dw(20),
    height: dw(20),
    borderWidth: 2,
    borderRadius: dw(10),
    borderColor: COLORS.BLUE_GREEN,
  },
  dot: { width: dw(10), height: dw(10), borderRadius: dw(5), backgroundColor: COLORS.BLUE_GREEN },
})
