/*
 * Draws the empty state of the bookmarks: a picture, a heading and a message, stacked and centred.
 * It takes no props, so with memo a re-render of the parent doesn't render it again.
 */
import { memo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/** Shown when there are no bookmarks. */
export const ListEmpty = memo(function ListEmpty() {
  return (
    <View style={styles.column}>
      <Image source={require('./branch.webp')} style={styles.branch} />
      <TextComponent role="heading" style={styles.title}>
        {t('INSIGHT.EMPTY_BOOKMARK_TITLE')}
      </TextComponent>
      <TextComponent style={styles.message}>{t('INSIGHT.EMPTY_BOOKMARK_MESSAGE')}</TextComponent>
    </View>
  )
})

/**
 * The message is capped at dw(250), a little less than the dw(268) of the picture, so its lines
 * wrap within the picture's width.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingTop: dh(46) },
  branch: { width: dw(268), height: dw(205) },
  title: { ...FONT_STYLE.SEMI_BOLD, marginTop: dh(15), fontSize: dw(20) },
  message: {
    maxWidth: dw(250),
    marginTop: dh(10),
    color: COLORS.COCOA,
    fontSize: dw(15),
    lineHeight: dw(22),
    textAlign: 'center',
  },
})
