/*
 * Pins a panel with a continue button, and optionally a text button below it, to the bottom edge
 * of its parent. One animated value drives both opacity and slide; the caller owns and animates
 * it, and the panel only reads it. Which touches the panel takes depends on its background and on
 * `disabled`.
 */
import { Animated, StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { NextButtonComponent } from '@/ui/buttons/NextButtonComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { HIT_SLOP_15 } from '@/ui/theme/hit-slops'
import { EDGES_BOTTOM } from '@/ui/theme/safe-area-edges'

type Props = {
  /** From 0 (hidden) to 1 (visible). Disable the button while it is hidden. */
  animationValue?: Animated.Value
  /**
   * Called without the press event.
   */
  onPress: () => unknown
  disabled?: boolean
  /** Defaults to "Continue". */
  title?: string
  isShowIcon?: boolean
  hasBackground?: boolean
  /** The text of a second button, below the first one. */
  subtitle?: string
  /**
   * Whether the second button appears depends on `subtitle` alone; without this handler pressing
   * it does nothing.
   */
  onPressSubtext?: () => unknown
}

/**
 * Shared by all panels that get no value of their own, so it must stay at 1: animating it would
 * move every one of them.
 */
const SHOWN = new Animated.Value(1)

/** The button to continue, which slides in at the bottom of the screen. */
export function BottomButtonComponent({
  animationValue = SHOWN,
  onPress,
  disabled = false,
  title = '',
  isShowIcon = true,
  hasBackground = true,
  subtitle,
  onPressSubtext,
}: Props) {
  // At 0 the panel sits dw(80) too low, at 0.5 half of that, at 1 in place. The range is not
  // clamped, so a value above 1 lifts the panel beyond its place.
  const translateY = animationValue.interpolate({ inputRange: [0, 1], outputRange: [dw(80), 0] })
  return (
    <Animated.View
      style={[
        styles.panel,
        Boolean(subtitle) && styles.panelWithSecond,
        hasBackground && styles.background,
        disabled && styles.untouchable,
        { opacity: animationValue, transform: [{ translateY }] },
      ]}
    >
      <SafeAreaView edges={EDGES_BOTTOM} style={styles.content}>
        <NextButtonComponent title={title} disabled={disabled} isShowIcon={isShowIcon} onPress={() => onPress()} />
        {subtitle ? (
          <TouchableTextComponent
            text={subtitle}
            textStyle={styles.subtitle}
            onPress={() => onPressSubtext?.()}
            hitSlop={HIT_SLOP_15}
            style={styles.second}
          />
        ) : null}
      </SafeAreaView>
    </Animated.View>
  )
}

/**
 * Later styles win, so the order in the list above matters: `background` turns 'box-none' into
 * 'auto' to catch touches between the buttons, and `untouchable` has to follow it to switch them
 * all off.
 */
const styles = StyleSheet.create({
  panel: { position: 'absolute', right: 0, bottom: 0, left: 0, paddingBottom: dw(30), pointerEvents: 'box-none' },
  panelWithSecond: { paddingBottom: dw(15) },
  background: {
    paddingTop: dw(20),
    borderTopLeftRadius: dw(15),
    borderTopRightRadius: dw(15),
    backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR,
    pointerEvents: 'auto',
  },
  // The page can be scrolled under a hidden button.
  untouchable: { pointerEvents: 'none' },
  content: { pointerEvents: 'box-none' },
  second: { alignSelf: 'center', marginTop: dw(15) },
  subtitle: { color: COLORS.COCOA, fontSize: dw(16), textAlign: 'center' },
})
