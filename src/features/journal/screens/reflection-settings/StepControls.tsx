/*
 * Shows the buttons that belong to the current step and passes presses up as a `ButtonType`. The
 * outer component handles appearance and waiting, the inner one picks the buttons by step. A press
 * goes from the inner component through `press` to the caller, and a promise that comes back puts
 * the controls into a waiting state. Saving takes another path: `onSave` goes straight to the
 * button of the last step, without `press`.
 */
import { StyleSheet, View, type Animated } from 'react-native'
import { t } from '@/core/texts'
import type { ThemeName } from '@/features/journal/components/themes'
import { HideableView } from '@/ui/animations/HideableView'
import { Button } from '@/ui/buttons/Button'
import { DoneButton } from '@/ui/buttons/DoneButton'
import { NextButton } from '@/ui/buttons/NextButton'
import { usePendingPress } from '@/ui/buttons/use-pending-press'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_15 } from '@/ui/theme/hit-slops'
import type { ButtonType, Step } from '@/features/journal/state/wizard'

type Props = {
  step: Step
  color: ThemeName
  /** From 0, hidden, to 1. */
  animValue: Animated.Value
  isHidden: boolean
  /** May return a promise while it waits for the server. */
  onPress: (button: ButtonType) => Promise<unknown> | void
  onSave: () => unknown
}

/** The buttons of a step, at the bottom of the screen. */
export function StepControls({ step, color, animValue, isHidden, onPress, onSave }: Props) {
  // The buttons grow a little while they fade in: 96% of their size at 0, 98% at 0.5 and full size
  // at 1.
  const scale = animValue.interpolate({ inputRange: [0, 1], outputRange: [0.96, 1] })
  const [isWaiting, waitFor] = usePendingPress(0)
  const press = (button: ButtonType) => {
    const work = onPress(button)
    // Only a returned promise starts the waiting. A handler that returns nothing leaves the
    // controls as they are, so steps without server work don't flicker.
    if (work) void waitFor(work)
  }
  // While waiting, the opacity is a fixed 0.5 instead of the animated value, which dims the
  // buttons, and `isHidden` is set even if the caller didn't ask for it.
  return (
    <HideableView
      isHidden={isHidden || isWaiting}
      style={[styles.controls, { opacity: isWaiting ? 0.5 : animValue, transform: [{ scale }] }]}
    >
      <Controls step={step} color={color} onPress={press} onSave={onSave} />
    </HideableView>
  )
}

function Controls({ step, color, onPress, onSave }: Pick<Props, 'step' | 'color' | 'onPress' | 'onSave'>) {
  // The button stands for `yes` and the text link below it for `no`, each with the type it
  // reports. The link is cocoa unless the theme is green.
  const choice = (yes: string, toYes: ButtonType, no: string, toNo: ButtonType) => (
    <View style={styles.choice}>
      <Button size={Button.SIZE.LARGE} title={yes} onPress={() => onPress(toYes)} />
      <TouchableTextComponent
        text={no}
        textStyle={[styles.link, color === 'GREEN' && styles.greenLink]}
        hitSlop={HIT_SLOP_15}
        onPress={() => onPress(toNo)}
      />
    </View>
  )
  // There is no default case, so a new step needs its own branch here, or it gets no buttons.
  switch (step) {
    case 'MOOD':
    case 'SPHERE':
      return <NextButton onPress={() => onPress('NEXT')} />
    case 'QUESTION':
      return choice(t('REFLECTION.SETTINGS.CLARIFY'), 'YES', t('REFLECTION.SETTINGS.IGNORE'), 'NO')
    // The title has its own button types, unlike the 'YES' and 'NO' of a question, so the handler
    // can tell the two apart by the button alone.
    case 'TITLE':
      return choice(t('REFLECTION.SETTINGS.WRITE_TITLE'), 'SET_TITLE', t('REFLECTION.SETTINGS.SKIP'), 'SKIP_TITLE')
    case 'ANSWER':
      return <DoneButton onPress={() => onPress('APPLY')} />
    case 'ENTER_TITLE':
      return <DoneButton onPress={() => onPress('APPLY_TITLE')} />
    case 'FINISH':
      return (
        <View style={styles.save}>
          <Button
            size={Button.SIZE.LARGE}
            title={t('REFLECTION.SETTINGS.SAVE_BTN')}
            onPress={onSave}
            disableOnPromise
          />
        </View>
      )
  }
}

const styles = StyleSheet.create({
  controls: { pointerEvents: 'box-none' },
  choice: { alignItems: 'center', paddingBottom: dh(50) },
  link: { ...FONT_STYLE.SEMI_BOLD, marginTop: dh(18), color: COLORS.COCOA, fontSize: dw(18), letterSpacing: dw(-0.46) },
  greenLink: { color: COLORS.SPRUCE },
  save: { alignItems: 'center', paddingBottom: dh(50) },
})
