/*
 * Renders the heading row of one module on the map: a picture, the title and a line below it. The
 * record supplies the texts and the chapter flags, while the parent decides whether the module is
 * available and passes that in. This one flag switches the tint, the title colour and the choice
 * between the count and the locked text.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import type { JourneyModule } from '../../state/records'

/**
 * Leaving out `isAvailable` gives the locked look, so a caller has to pass true to show the count.
 */
type Props = { module: JourneyModule; isAvailable?: boolean }

/**
 * `memo` compares the props by reference, so a changed module has to arrive as a new object; one
 * mutated in place would keep the old count on screen.
 */
export const ModuleTitle = memo(function ModuleTitle({ module, isAvailable = false }: Props) {
  const { chapters, journey_title, journey_lighthouse_image } = module
  // Counted from the chapters, not from a stored total: with two of three completed the line gets
  // "2/3", and an empty list gives "0/0".
  const done = chapters.filter(({ is_completed }) => is_completed).length
  return (
    <View style={styles.line}>
      <CachedImage
        source={{ uri: journey_lighthouse_image }}
        resizeMode="contain"
        // The lamp in the picture is lit, so that of a locked module shows only as an outline.
        tintColor={isAvailable ? undefined : COLORS.BISON_HIDE}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <TextComponent role="heading" aria-level={2} style={[styles.title, isAvailable && styles.titleAvailable]}>
          {journey_title}
        </TextComponent>
        <TextComponent style={styles.state}>
          {isAvailable ? t('JOURNEY.DONE_COUNT', { count_done: `${done}/${chapters.length}` }) : t('JOURNEY.LOCKED')}
        </TextComponent>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: dw(20), paddingBottom: dw(20) },
  picture: { width: dw(20), height: dw(45) },
  texts: { flex: 1, marginLeft: dw(12) },
  title: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.COCOA, fontSize: dw(18), letterSpacing: dw(-0.46) },
  titleAvailable: { color: COLORS.SPRUCE },
  state: { marginTop: dw(2), color: COLORS.COCOA, fontSize: dw(14) },
})
