/*
 * Wraps the large button for the account forms and adds a loading state, in which it can't be
 * pressed.
 */
import { StyleSheet } from 'react-native'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { Button } from '@/ui/buttons/Button'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'

type Props = {
  title: string
  onPress: () => void
  disabled: boolean
  isLoading?: boolean
  color?: string
  /**
   * Used while loading as well as while disabled; without it a pale pink is taken.
   */
  disabledColor?: string
}

/** The submit button of the account forms, pale while it is disabled. */
export function SubmitButton({ title, onPress, disabled, isLoading = false, color, disabledColor }: Props) {
  // Loading counts as disabled, which prevents a second submission. The pale background stands
  // after `color` in the style list and so wins over it: an orange button turns pale as soon as it
  // is pressed and loading starts.
  const isPale = disabled || isLoading
  return (
    <Button
      size={Button.SIZE.LARGE}
      title={isLoading ? '' : title}
      accessibilityLabel={title}
      onPress={onPress}
      disabled={isPale}
      InnerComponent={isLoading && <DoubleBounceLoader size={dw(24)} color={COLORS.MUSHROOM} />}
      style={[
        styles.button,
        color && { backgroundColor: color },
        isPale && { backgroundColor: disabledColor ?? COLORS.VERY_LIGHT_PINK_FOUR },
      ]}
      styleTitle={isPale && styles.titleDisabled}
    />
  )
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', marginTop: dh(16), marginHorizontal: 0 },
  titleDisabled: { color: COLORS.MUSHROOM },
})
