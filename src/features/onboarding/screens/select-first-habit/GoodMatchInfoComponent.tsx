/*
 * Draws a dashed box with a title, an info icon and a line of text below. The texts are fixed
 * keys, so it takes no props and looks the same for each proposed habit.
 */
import { Image, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import type { Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

const ICON = require('./info.png') as Picture

export function GoodMatchInfoComponent() {
  return (
    <View style={styles.box}>
      <View style={styles.head}>
        <TextComponent style={styles.title}>{t('FIRST_HABIT_SELECT.GOOD_MATCH.TITLE')}</TextComponent>
        <Image source={ICON} style={styles.icon} />
      </View>
      <TextComponent style={styles.text}>{t('FIRST_HABIT_SELECT.GOOD_MATCH.INFO')}</TextComponent>
    </View>
  )
}

/**
 * The icon is positioned absolutely and takes no room in the row, so `head` reserves it by right
 * padding. At `right` -2 the icon of width 25 covers 23 of those 25 units, which stops a long
 * title 2 short of it.
 */
const styles = StyleSheet.create({
  box: {
    padding: dw(14),
    borderWidth: dw(1.5),
    borderStyle: 'dashed',
    borderColor: COLORS.PINKISH_GREY,
    borderRadius: dw(15),
  },
  head: { marginBottom: dw(4), paddingRight: dw(25) },
  title: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.COCOA, fontSize: dw(18), lineHeight: dw(25) },
  icon: { position: 'absolute', top: dw(-2), right: dw(-2), width: dw(25), height: dw(25) },
  text: { color: COLORS.COCOA, lineHeight: dw(20) },
})
