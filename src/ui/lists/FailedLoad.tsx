/*
 * Shows the message and the button, and watches the connection in the store. The button calls
 * `onTryAgain` directly; the effect calls it when the state changes from offline to online.
 */
import { useEffect, useRef } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { getIsConnected } from '@/core/app-status/selectors'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { Button } from '@/ui/buttons/Button'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { TextComponent } from '@/ui/text/TextComponent'
import { dw } from '@/ui/theme/dimensions'

type Props = { onTryAgain: () => unknown; message?: string; style?: StyleProp<ViewStyle> }

/** The message after a failed load, with a button to try again. It also tries again when the connection is back. */
export function FailedLoad({ onTryAgain, message = t('NOT_LOADED.MESSAGE'), style }: Props) {
  const isConnected = useAppSelector(getIsConnected)
  // Holds the connection state seen by the previous effect. It starts with the current one, so
  // mounting while online does not repeat the load at once.
  const wasConnected = useRef(isConnected)
  const tryAgain = useLatestCallback(onTryAgain)
  useEffect(() => {
    // Only the change from false to true counts. If the load failed while online, for example by a
    // server error, it waits for the button.
    if (isConnected && !wasConnected.current) void tryAgain()
    // Must come after the comparison, which would otherwise see the new state twice and never find
    // a change.
    wasConnected.current = isConnected
  }, [isConnected, tryAgain])

  return (
    <View style={[styles.container, style]}>
      <TextComponent role="alert" style={styles.message}>
        {message}
      </TextComponent>
      <Button title={t('NOT_LOADED.TRY_AGAIN')} onPress={onTryAgain} disableOnPromise style={styles.button} />
    </View>
  )
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', paddingVertical: dw(20), paddingHorizontal: dw(35) },
  message: { marginBottom: dw(20), fontSize: dw(16), lineHeight: dw(24), textAlign: 'center' },
  button: { minWidth: dw(160) },
})
