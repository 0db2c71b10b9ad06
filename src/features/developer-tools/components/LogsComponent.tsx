import { useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { getAllRequests } from '@/core/app-status/selectors'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { TextComponent } from '@/ui/text/TextComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { EDGES_VERTICAL } from '@/ui/theme/safe-area-edges'

type Props = {
  /** The loading screen stays, whatever has been loaded. */
  notToApp: boolean
  onNotToApp: () => void
}

/** Lies over the loading screen and lists the requests of the start. Only its buttons take touches. */
export function LogsComponent({ notToApp, onNotToApp }: Props) {
  const requests = useAppSelector(getAllRequests)
  const [isHidden, setIsHidden] = useState(false)
  const buttons = [
    { text: 'To backdoor', onPress: () => navigationService.navigate(ROUTES.BACK_DOOR) },
    { text: notToApp ? 'Not to app' : 'Can to app', onPress: onNotToApp },
    { text: isHidden ? 'Show' : 'Hide', onPress: () => setIsHidden(!isHidden) },
  ]
  return (
    <SafeAreaView edges={EDGES_VERTICAL} style={[styles.cover, isHidden ? styles.coverHidden : styles.coverShown]}>
      <View style={styles.buttons}>
        {buttons.map(({ text, onPress }) => (
          <TouchableTextComponent key={text} text={text} textStyle={styles.button} onPress={onPress} />
        ))}
      </View>
      {!isHidden && (
        <FlatList
          inverted
          data={[...requests].reverse()}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item: { id, path, method, endTime, status } }) => (
            <TextComponent style={styles.request}>
              {[id, method, path, endTime ? status : 'In process'].join('  ')}
            </TextComponent>
          )}
          style={styles.list}
        />
      )}
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  coverShown: { bottom: 0, backgroundColor: getColorAlpha(COLORS.WHITE, 0.9) },
  coverHidden: { bottom: 'auto' },
  buttons: { flexDirection: 'row', justifyContent: 'space-around', padding: dw(10), pointerEvents: 'box-none' },
  button: { ...FONT_STYLE.BOLD },
  list: { flex: 1, pointerEvents: 'none' },
  request: { paddingHorizontal: dw(10), paddingVertical: dw(2), fontSize: dw(12) },
})
