/*
 * Covers its parent with an area that closes the tip, and puts the tip on top of it beside the
 * measured icon. The tip is missing from the first render because its place is measured in an
 * effect, while the closing area works at once. Window coordinates serve as offsets in the parent,
 * so the parent has to start at the corner of the window.
 */
import { useEffect, useState, type RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = {
  /** The bookmark icon, at which the tip points. */
  refView: RefObject<View | null>
  onPress: () => void
  /** Called on a press outside the tip. */
  onHide: () => void
}

/** A one-time tip that shows where saved stories are, with a link to them. */
export function StoryBookmarkTooltip({ refView, onPress, onHide }: Props) {
  const [place, setPlace] = useState<{ left: number; top: number } | null>(null)
  useEffect(() => {
    // Measured once for each ref object, so the tip does not follow an icon that moves later. With
    // an empty ref no tip appears.
    refView.current?.measureInWindow((x, y) => setPlace({ left: x - dw(10), top: y + dw(32) }))
  }, [refView])
  return (
    <>
      <TouchableComponent
        hasOpacity={false}
        vibration={false}
        aria-label={t('CONTROLS.CLOSE')}
        onPress={onHide}
        style={StyleSheet.absoluteFill}
      />
      {place && (
        <TouchableComponent onPress={onPress} style={[styles.tip, place]}>
          <View style={styles.pointer} />
          <View style={styles.card}>
            <TextComponent style={styles.text}>{t('INSIGHT.STORY_BOOKMARK')}</TextComponent>
            <View style={styles.pill}>
              <TextComponent style={styles.view}>{t('INSIGHT.VIEW')}</TextComponent>
            </View>
          </View>
        </TouchableComponent>
      )}
    </>
  )
}

/**
 * The pointer is a square turned by 45 degrees. The card starts at 8 and is drawn over it, so only
 * the upper corner sticks out. Its centre is at 17 + 7 = 24 in the tip, which begins 10 left of
 * the icon, so it points 14 to the right of the icon's left edge.
 */
const styles = StyleSheet.create({
  tip: { position: 'absolute', width: dw(230) },
  pointer: {
    position: 'absolute',
    top: dw(2),
    left: dw(17),
    width: dw(14),
    height: dw(14),
    borderRadius: dw(2),
    backgroundColor: COLORS.WHITE,
    transform: [{ rotate: '45deg' }],
  },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: dw(8),
    padding: dw(12),
    borderRadius: dw(12),
    backgroundColor: COLORS.WHITE,
  },
  text: { maxWidth: '70%', fontSize: dw(13), lineHeight: dw(18) },
  pill: {
    paddingVertical: dw(6),
    paddingHorizontal: dw(12),
    borderRadius: dw(15),
    backgroundColor: COLORS.DUSTY_ORANGE,
  },
  view: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.WHITE, fontSize: dw(13) },
})
