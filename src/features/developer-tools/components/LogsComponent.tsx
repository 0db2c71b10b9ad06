/*
 * Lays the request log over the loading screen, with buttons to open the backdoor screen, to
 * toggle whether the app is entered after loading, and to hide the log. The requests come from the
 * store and are reversed for an inverted list. Whether the log is hidden is local state, while
 * `notToApp` belongs to the parent and changes through its callback.
 */
import { useMemo, useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { getAllRequests } from '@/core/app-status/selectors'
import type { RequestLogEntry } from '@/core/app-status/slice'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { EDGES_VERTICAL } from '@/ui/theme/safe-area-edges'
import { LogItemComponent } from './LogItemComponent'

type Props = {
  /** Keeps the loading screen open after loading. */
  notToApp: boolean
  /**
   * Called on each press of the button, whichever state is shown, so the parent has to do the
   * toggling.
   */
  onNotToApp: () => void
}

/** An overlay on the loading screen with the requests of the start. Only its buttons take touches. */
export function LogsComponent({ notToApp, onNotToApp }: Props) {
  const requests = useAppSelector(getAllRequests)
  // An inverted list draws its first item at the bottom, so newest first puts the latest request
  // at the lower edge. The copy is needed because `reverse` works in place and would change the
  // array held in the store.
  const newestFirst = useMemo(() => [...requests].reverse(), [requests])
  const [isHidden, setIsHidden] = useState(false)
  // The second label names the current state, the third the action a press will take. The texts
  // also serve as React keys, so they must differ from each other.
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
          data={newestFirst}
          keyExtractor={({ id }) => String(id)}
          renderItem={renderRequest}
          style={styles.list}
        />
      )}
    </SafeAreaView>
  )
}

/**
 * Defined outside the component so that the list gets the same function at each render.
 */
const renderRequest = ({ item }: { item: RequestLogEntry }) => <LogItemComponent item={item} />

/**
 * With `box-none` a view ignores touches itself but lets its children take them; with `none` the
 * list passes them through as well, so it can't be scrolled by hand. When hidden, the cover loses
 * its lower edge and shrinks to the height of the buttons.
 */
const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  coverShown: { bottom: 0, backgroundColor: getColorAlpha(COLORS.WHITE, 0.9) },
  coverHidden: { bottom: 'auto' },
  buttons: { flexDirection: 'row', justifyContent: 'space-around', padding: dw(10), pointerEvents: 'box-none' },
  button: FONT_STYLE.BOLD,
  // Only as high as its rows, aligned to the bottom.
  list: { flexGrow: 0, marginTop: 'auto', pointerEvents: 'none' },
})
