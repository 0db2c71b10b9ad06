/*
 * Shows the request log from the store with buttons to switch the view, turn logging on or off and
 * clear entries. One local flag chooses between failed and all requests, and the heading, the
 * button texts and the clearing action follow it. The entries and the logging flag live in the
 * store, while the choice of view is local and starts with errors on each mount.
 */
import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { clearErrorRequestAC, clearRequestAC, switchLogsErrorRequestsAC } from '@/core/app-status/actions'
import { getAllRequests, getErrorRequests, getShowLogsRequests } from '@/core/app-status/selectors'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { SettingsRow } from '@/ui/lists/SettingsRow'
import { TextComponent } from '@/ui/text/TextComponent'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { RequestItemComponent } from './RequestItemComponent'

/** The requests to the back end, the latest first. */
export function RequestsComponent() {
  const dispatch = useAppDispatch()
  const areLogsShown = useAppSelector(getShowLogsRequests)
  const errors = useAppSelector(getErrorRequests)
  const all = useAppSelector(getAllRequests)
  const [isOnlyErrors, setIsOnlyErrors] = useState(true)
  // The copy protects the store's array, since reverse works in place: [1, 2, 3] is shown as 3, 2,
  // 1. It is rebuilt only when the flag or one of the lists changes.
  const requests = useMemo(() => [...(isOnlyErrors ? errors : all)].reverse(), [isOnlyErrors, errors, all])
  // Clears according to the view that is open. It is tied to a long press, so a short tap doesn't
  // clear the log.
  const clear = () => dispatch(isOnlyErrors ? clearErrorRequestAC() : clearRequestAC())
  return (
    <View>
      <SettingsRow
        title={isOnlyErrors ? 'Show all requests' : 'Show error requests'}
        onPress={() => setIsOnlyErrors(!isOnlyErrors)}
        style={styles.button}
      />
      <SettingsRow
        title={areLogsShown ? 'Disable logs' : 'Enable logs'}
        onPress={() => dispatch(switchLogsErrorRequestsAC())}
        style={styles.button}
      />
      <SettingsRow
        title={isOnlyErrors ? 'Clear error requests (hold)' : 'Clear requests (hold)'}
        onLongPress={clear}
        style={styles.button}
      />
      <TextComponent role="heading" style={styles.title}>
        {isOnlyErrors ? 'Error requests:' : 'All requests:'}
      </TextComponent>
      {requests.map(request => (
        <RequestItemComponent key={request.id} item={request} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  button: { marginBottom: dh(10) },
  title: { ...FONT_STYLE.BOLD, marginVertical: dh(10), fontSize: dw(16) },
})
