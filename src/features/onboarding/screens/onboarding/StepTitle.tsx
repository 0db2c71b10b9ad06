import { StyleSheet, View } from 'react-native'
import { TitleComponent } from '@/ui/text/TitleComponent'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/** The title of the steps that ask about the person, at the same position on each. */
export function StepTitle({ title }: { title: string }) {
  return (
    <View style={styles.head}>
      <TitleComponent style={styles.title}>{title}</TitleComponent>
    </View>
  )
}

const styles = StyleSheet.create({
  head: { alignSelf: 'center', justifyContent: 'center', width: dw(303), height: dw(66), marginTop: dh(50) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(24), letterSpacing: dw(-0.62) },
})
