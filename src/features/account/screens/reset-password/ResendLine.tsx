/*
 * Shows either a link that sends another code or the same words followed by a countdown. The
 * parent holds the flag that chooses between them: the countdown asks for it to be set through
 * `onAvailable`, and a press on the link goes up through `onResend`.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { TextComponent } from '@/ui/text/TextComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'
import { Countdown } from './Countdown'

const WAIT_SECONDS = 120

type Props = { isAvailable: boolean; onAvailable: () => void; onResend: () => void }

/** Offers to send another code once the last one has had time to arrive. */
export function ResendLine({ isAvailable, onAvailable, onResend }: Props) {
  const text = t('AUTH.BUTTONS.SEND_AGAIN')
  if (isAvailable) {
    return <TouchableTextComponent text={text} textStyle={styles.link} onPress={onResend} hitSlop={HIT_SLOP_10} />
  }
  return (
    <View style={styles.row}>
      <TextComponent style={styles.text}>{`${text} `}</TextComponent>
      <WaitingTime onFinish={onAvailable} />
    </View>
  )
}

/**
 * A component of its own, so that its state lasts as long as the waiting does. When the parent
 * clears the flag after a resend, it mounts anew and a full wait begins.
 */
function WaitingTime({ onFinish }: { onFinish: () => void }) {
  // Computed once per mount: mounted at second 1000, it stays 1120. Computed on each render, it
  // would move the finish and restart the timer in `Countdown`.
  const [finishTime] = useState(() => Date.now() / 1000 + WAIT_SECONDS)
  return <Countdown finishTime={finishTime} format="mm:ss" textStyle={[styles.text, styles.time]} onFinish={onFinish} />
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  text: { color: COLORS.DARK_TAUPE, fontSize: dw(16), letterSpacing: dw(-0.41) },
  // Keeps the line still while the digits change.
  time: { fontVariant: ['tabular-nums'] },
  link: { color: COLORS.SPRUCE, fontSize: dw(16), letterSpacing: dw(-0.41), textDecorationLine: 'underline' },
})
