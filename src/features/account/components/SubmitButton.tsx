import { StyleSheet } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { COLORS } from '@/ui/theme/colors'
import { dh } from '@/ui/theme/dimensions'

type Props = {
  title: string
  onPress: () => void
  disabled: boolean
  color?: string
  disabledColor?: string
}

/** The large button of the account's forms, pale until everything is filled in. */
export function SubmitButton({ title, onPress, disabled, color, disabledColor }: Props) {
  return (
    <Button
      size={Button.SIZE.LARGE}
      title={title}
      onPress={onPress}
      disabled={disabled}
      style={[
        styles.button,
        color && { backgroundColor: color },
        disabled && { backgroundColor: disabledColor ?? COLORS.VERY_LIGHT_PINK_FOUR },
      ]}
      styleTitle={disabled && styles.titleDisabled}
    />
  )
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', marginTop: dh(16), marginHorizontal: 0 },
  titleDisabled: { color: COLORS.BISON_HIDE },
})
