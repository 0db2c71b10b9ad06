/*
 * Lays out one row of three parts: an optional back button, a title cut to one line, and optional
 * share and close buttons. The two outer parts have the same width whether or not they hold a
 * button, and the title takes all the space between them. That equal width is what keeps the title
 * in the middle, so a change to one side has to be made to the other.
 */
import { memo } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { CloseButton } from '@/ui/buttons/CloseButton'
import { PrevButton } from '@/ui/buttons/PrevButton'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { ShareButton } from './ShareButton'

type Props = {
  title?: string
  /** A control is shown only if its handler is given. */
  onBackPress?: () => unknown
  onSharePress?: () => unknown
  onClosePress?: () => unknown
  style?: StyleProp<ViewStyle>
}

/** The compact header above content and statistics. The title is centred, whatever controls there are. */
export const HeaderComponent = memo(function HeaderComponent(props: Props) {
  const { title, onBackPress, onSharePress, onClosePress, style } = props
  // Both outer parts use this style. One control on the right fits into dw(40); share and close
  // together widen both sides to dw(78), even if the left one is empty. If a handler is missing,
  // the expression yields undefined, which a style array ignores.
  const side = [styles.side, onSharePress && onClosePress && styles.wideSide]
  return (
    <View style={[styles.row, style]}>
      <View style={side}>{onBackPress && <PrevButton color="BLACK" onPress={onBackPress} style={styles.back} />}</View>
      <TextComponent role={title ? 'heading' : undefined} numberOfLines={1} style={styles.title}>
        {title}
      </TextComponent>
      <View style={[side, styles.right]}>
        {onSharePress && <ShareButton onPress={onSharePress} style={styles.share} iconStyle={styles.shareIcon} />}
        {onClosePress && <CloseButton color="BLACK" onPress={onClosePress} style={styles.close} />}
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%' },
  side: { flexDirection: 'row', alignItems: 'center', width: dw(40), minHeight: dw(28) },
  wideSide: { width: dw(78) },
  right: { justifyContent: 'flex-end' },
  back: { alignSelf: 'center' },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    flex: 1,
    fontSize: dw(18),
    letterSpacing: dw(-0.46),
    textAlign: 'center',
  },
  share: { marginTop: 0, marginRight: dw(10) },
  shareIcon: { width: dw(16), height: dw(20), tintColor: COLORS.PROPER_BLACK },
  close: { alignSelf: 'center', marginRight: dw(10) },
})
