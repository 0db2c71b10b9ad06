import { Image, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/** Shown when the journal, or a tab of it, has no entries. */
export const EmptyComponent = () => (
  <View style={styles.container}>
    <Image source={require('./empty-reflection.webp')} style={styles.picture} />
    <TextComponent role="heading" style={styles.title}>
      {t('REFLECTION.LIST.EMPTY.TITLE')}
    </TextComponent>
    <TextComponent style={styles.description}>{t('REFLECTION.LIST.EMPTY.DESCRIPTION')}</TextComponent>
    <Image source={require('./route.webp')} style={styles.route} />
  </View>
)

const styles = StyleSheet.create({
  // Fixed width, because the page of a tab is wider than the screen.
  container: { alignItems: 'center', width: dw(375), paddingTop: dh(30) },
  picture: { width: dw(275), height: dw(209), resizeMode: 'contain' },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    width: dw(260),
    marginTop: dw(22),
    fontSize: dw(22),
    lineHeight: dw(29),
    letterSpacing: dw(-0.57),
    textAlign: 'center',
  },
  // An arrow from the text to the button.
  route: { width: dw(112), height: dw(122), marginTop: dh(20), marginLeft: dw(82) },
  description: { marginTop: dw(8), color: COLORS.COCOA, fontSize: dw(16), lineHeight: dw(22) },
})
