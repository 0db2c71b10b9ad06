import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { TextComponent } from '@/ui/text/TextComponent'
import { dh, dw } from '@/ui/theme/dimensions'
import type { PageProps } from './page-props'

/** PROVISIONAL: stands for a page that is still to be made, and lets one go on. */
export function StandInPage({ data, disabledButtons, onNext }: PageProps) {
  const { title = data.type } = (data.content ?? {}) as { title?: string }
  return (
    <View style={styles.page}>
      <TextComponent style={styles.title}>{title}</TextComponent>
      <Button title="Next" disabled={disabledButtons} onPress={() => onNext()} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', padding: dw(25), gap: dh(40) },
  title: { fontSize: dw(26), textAlign: 'center' },
})
