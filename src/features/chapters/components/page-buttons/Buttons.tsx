import { memo, useMemo } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import type { PageButton } from '@/features/courses/state/page-records'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { LinearGradient } from '@/ui/pictures/LinearGradient'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dh } from '@/ui/theme/dimensions'
import { VERTICAL_GRADIENT } from '@/ui/theme/gradients'
import { BigButton } from './BigButton'
import { SHOWN } from './page-button-styles'
import { DoneButton, SmallButton } from './RoundButton'
import { SkipButton } from './SkipButton'

type Props = {
  button?: PageButton | null
  onNext?: () => unknown
  onSkip?: () => unknown
  /** 0 hidden, 1 shown, 2 gone again. */
  animValue?: AnimatedNodeInput
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  /** The page's colour: its content fades into it below a big button with a skip link. */
  colorGradient?: string
}

/** The button of a page, at the foot of its parent. Touches beside it reach the page. */
export const Buttons = memo(function Buttons(props: Props) {
  const { button, onNext, onSkip, animValue = SHOWN, disabled = false, style, colorGradient } = props
  if (!button) return null
  const common = { animValue, disabled }
  return (
    <View style={[styles.foot, disabled && styles.untouchable, style]}>
      {button.type === 'big' && (
        <BigSkipButton {...common} button={button} onNext={onNext} onSkip={onSkip} colorGradient={colorGradient} />
      )}
      {button.type === 'small' && <SmallButton {...common} onPress={onNext} />}
      {button.type === 'skip' && <SkipButton {...common} button={button} onPress={onSkip} />}
      {button.type === 'done' && <DoneButton {...common} onPress={onSkip} />}
    </View>
  )
})

type BigSkipProps = Omit<Props, 'style' | 'button'> & { button: PageButton; animValue: AnimatedNodeInput }

function BigSkipButton(props: BigSkipProps) {
  const { button, onNext, onSkip, animValue, disabled, colorGradient = COLORS.VERY_LIGHT_PINK_FIVE } = props
  const { skip } = button
  // The link comes first, the button a little later; they leave together.
  const [bigValue, skipValue] = useMemo(
    () => [
      animValue.interpolate({ inputRange: [0.3, 1, 2], outputRange: [0, 1, 2], extrapolate: 'clamp' }),
      animValue.interpolate({ inputRange: [0, 0.7, 1, 2], outputRange: [0, 1, 1, 2], extrapolate: 'clamp' }),
    ],
    [animValue],
  )
  if (!skip) return <BigButton button={button} onPress={onNext} disabled={disabled} animValue={animValue} />
  const veil = [getColorAlpha(colorGradient, 0), colorGradient, colorGradient] as const
  return (
    <>
      <LinearGradient {...VERTICAL_GRADIENT} colors={veil} locations={VEIL_STOPS} style={styles.veil} />
      <BigButton button={button} onPress={onNext} disabled={disabled} animValue={bigValue} isAboveSkip />
      <SkipButton button={button} onPress={onSkip} disabled={disabled} animValue={skipValue} />
    </>
  )
}

const VEIL_STOPS = [0, 0.9, 1] as const

const styles = StyleSheet.create({
  foot: { position: 'absolute', bottom: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
  veil: { position: 'absolute', bottom: -2, left: 0, right: 0, height: dh(140), pointerEvents: 'none' },
})
