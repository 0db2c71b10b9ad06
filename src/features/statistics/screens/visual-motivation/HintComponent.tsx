/*
 * Lays a translated title and description in a nearly opaque white box over the lower part of its
 * parent. It keeps no state, so the parent decides when the hint is there by rendering it or
 * leaving it out.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/** Explains what the picture is for. */
export const HintComponent = () => (
  <View style={styles.box}>
    <TextComponent role="heading" style={styles.title}>
      {t('VISUAL_MOTIVATION.HINT.TITLE')}
    </TextComponent>
    <TextComponent style={styles.text}>{t('VISUAL_MOTIVATION.HINT.DESCRIPTION')}</TextComponent>
  </View>
)

/**
 * The box is positioned absolutely, so it takes no room in the layout and its distance counts from
 * the parent's lower edge.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    bottom: dh(120),
    alignSelf: 'center',
    width: dw(335),
    padding: dw(20),
    borderRadius: dw(15),
    backgroundColor: getColorAlpha(COLORS.WHITE, 0.95),
  },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(24), textAlign: 'center' },
  text: { marginTop: dh(5), fontSize: dw(20), lineHeight: dw(30), textAlign: 'center' },
})
