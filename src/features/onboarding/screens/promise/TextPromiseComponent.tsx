/*
 * Shows the title and description of the pledge, read from the store and the texts, with no state
 * of its own.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { selectUserNameWithoutDefault } from '@/features/account/state/user-slice'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/** The text of the pledge, with the person's name if it is known. */
export function TextPromiseComponent({ style }: { style?: StyleProp<ViewStyle> }) {
  // An empty name counts as unknown, just like a missing one. Title and description test the same
  // value, so they are both personal or both neutral.
  const user_name = useAppSelector(selectUserNameWithoutDefault)
  return (
    <View style={[styles.texts, style]}>
      <TextComponent role="heading" style={styles.title}>
        {user_name ? t('PROMISE.TITLE_WITH_NAME', { user_name }) : t('PROMISE.TITLE')}
      </TextComponent>
      <TextComponent style={styles.description}>
        {user_name ? t('PROMISE.DESCRIPTION_WITH_NAME', { user_name }) : t('PROMISE.DESCRIPTION')}
      </TextComponent>
    </View>
  )
}

/**
 * The `gap` separates the two texts, so neither needs a margin. A `style` from the parent comes
 * after `texts` and can override it.
 */
const styles = StyleSheet.create({
  texts: { gap: dw(12), paddingHorizontal: dw(30) },
  title: { ...FONT_STYLE.BOLD, color: COLORS.DARK_AQUA, fontSize: dw(24), lineHeight: dw(32), textAlign: 'center' },
  description: { fontSize: dw(16), lineHeight: dw(25), textAlign: 'center' },
})
