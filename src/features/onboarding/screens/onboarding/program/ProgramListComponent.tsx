import { Image, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/** The benefits of the plan. */
export function ProgramListComponent() {
  return (
    <View style={styles.list}>
      <TextComponent style={styles.title}>{t('ONBOARDING.PROGRAM.PROGRAM_LIST_TITLE')}</TextComponent>
      <View style={styles.rows}>
        {t<string[]>('ONBOARDING.PROGRAM.PROGRAM_LIST').map(text => (
          <View key={text} style={styles.row}>
            <Image source={IMAGES.ICON_DONE} style={styles.tick} />
            <TextComponent style={styles.text}>{text}</TextComponent>
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  list: { alignItems: 'center', marginTop: dw(30) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(20), textAlign: 'center' },
  rows: { gap: dw(15), marginTop: dw(18) },
  row: { flexDirection: 'row', alignItems: 'center', gap: dw(14) },
  tick: { width: dw(17), height: dw(13) },
  text: { flexShrink: 1, fontSize: dw(18) },
})
