/*
 * Covers the story with two invisible touch areas that turn taps into slide changes and holds into
 * a pause. Both share the same hold settings and are disabled together during a transition.
 */
import { StyleSheet } from 'react-native'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { WINDOW } from '@/ui/theme/dimensions'

export type TapHandlers = {
  onNextFile: () => void
  onPrevFile: () => void
  setPauseOn: () => void
  setPauseOff: () => void
}

/**
 * Milliseconds a finger must rest before the press counts as a hold.
 */
const HOLD = 200

/** A tap on the left third shows the previous slide, any other one the next. A long press pauses the story. */
export function TapZones({ isEnabled, handlers }: { isEnabled: boolean; handlers: TapHandlers }) {
  const { onNextFile, onPrevFile, setPauseOn, setPauseOff } = handlers
  const common = {
    hasOpacity: false,
    vibration: false,
    disabled: !isEnabled,
    delayLongPress: HOLD,
    onLongPress: setPauseOn,
    onPressOut: setPauseOff,
  }
  return (
    <>
      <TouchableComponent {...common} aria-label={t('CONTROLS.BACK')} onPress={onPrevFile} style={styles.left} />
      <TouchableComponent {...common} aria-label={t('CONTROLS.NEXT')} onPress={onNextFile} style={styles.right} />
    </>
  )
}

/**
 * Measured once, when the module loads. On a window 390 wide the left zone takes 130 and the right
 * one the remaining 260.
 */
const THIRD = WINDOW.width / 3
const zone = { position: 'absolute', top: 0, bottom: 0 } as const

const styles = StyleSheet.create({
  left: { ...zone, left: 0, width: THIRD },
  right: { ...zone, left: THIRD, right: 0 },
})
