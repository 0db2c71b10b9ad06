import { memo, useMemo } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import type { PageButton } from '@/features/courses/state/page-records'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { LinearGradient } from '@/ui/pictures/LinearGradient'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dh } from '@/ui/theme/dimensions'
import { VERTICAL_GRADIENT } from '@/ui/theme/gradients'
import { BigButton } from './BigButton'
import { getHeightButton, LET_THROUGH, SHOWN } from './page-button-styles'
import { DoneButton, SmallButton } from './RoundButton'
import { SkipButton } from './SkipButton'

type Props = {
  button?: PageButton | null
  onNext?: () => unknown
  onSkip?: () => unknown
  /** 0 hidden, 1 shown, 2 hidden again. */
  animValue?: AnimatedNodeInput
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  /** The page's background colour, in which long texts fade out behind the button. */
  colorGradient?: string
  /** The page is longer than the screen. */
  isPageLong?: boolean
}

/** The button of a page, at the bottom of its parent. Touches outside it go through to the page. */
export const Buttons = memo(function Buttons(props: Props) {
  const { button, onNext, onSkip, animValue = SHOWN, disabled = false, style, isPageLong = false } = props
  const { colorGradient = COLORS.VERY_LIGHT_PINK_FIVE } = props
  if (!button) return null
  const common = { animValue, disabled }
  const gradient = [getColorAlpha(colorGradient, 0), colorGradient, colorGradient] as const
  return (
    // A button that waits for the end of the page cannot be seen either. Not a `HideableView`: that would take the focus
    // from the pressed button, which is needed again if the page could not be saved.
    <View aria-hidden={disabled} style={[styles.foot, disabled && LET_THROUGH, style]}>
      {(button.skip || isPageLong) && (
        <LinearGradient
          {...VERTICAL_GRADIENT}
          colors={gradient}
          locations={GRADIENT_STOPS}
          style={[styles.gradient, { height: getHeightButton(button) + dh(30) }]}
        />
      )}
      {button.type === 'big' && <BigSkipButton {...common} button={button} onNext={onNext} onSkip={onSkip} />}
      {button.type === 'small' && <SmallButton {...common} onPress={onNext} />}
      {button.type === 'skip' && <SkipButton {...common} button={button} onPress={onSkip} />}
      {button.type === 'done' && <DoneButton {...common} onPress={onSkip} />}
    </View>
  )
})

type BigSkipProps = Pick<Props, 'onNext' | 'onSkip' | 'disabled'> & { button: PageButton; animValue: AnimatedNodeInput }

function BigSkipButton({ button, onNext, onSkip, animValue, disabled }: BigSkipProps) {
  const { skip } = button
  // The skip button appears first, the big one a little later; both disappear together.
  const [bigValue, skipValue] = useMemo(
    () => [
      animValue.interpolate({ inputRange: [0.3, 1, 2], outputRange: [0, 1, 2], extrapolate: 'clamp' }),
      animValue.interpolate({ inputRange: [0, 0.7, 1, 2], outputRange: [0, 1, 1, 2], extrapolate: 'clamp' }),
    ],
    [animValue],
  )
  if (!skip) return <BigButton button={button} onPress={onNext} disabled={disabled} animValue={animValue} />
  return (
    <>
      <BigButton button={button} onPress={onNext} disabled={disabled} animValue={bigValue} isAboveSkip />
      <SkipButton button={button} onPress={onSkip} disabled={disabled} animValue={skipValue} />
    </>
  )
}

const GRADIENT_STOPS = [0, 0.9, 1] as const

const styles = StyleSheet.create({
  foot: { position: 'absolute', bottom: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  gradient: { position: 'absolute', bottom: -2, left: 0, right: 0, pointerEvents: 'none' },
})
