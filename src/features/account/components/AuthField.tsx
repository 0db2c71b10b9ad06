import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { TextInput } from '@/ui/inputs/TextInput'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'

/** A text field of the account forms. Focusing a password clears it, because hidden text is hard to correct. */
export function AuthField(props: ComponentProps<typeof TextInput>) {
  const { value, onChangeText, secureTextEntry } = props
  return (
    <TextInput
      onFocus={secureTextEntry ? () => value && onChangeText?.('') : undefined}
      placeholderTextColor={COLORS.PALE_BROWN}
      autoCapitalize="none"
      autoCorrect={false}
      submitBehavior="submit"
      style={styles.field}
      {...props}
    />
  )
}

const styles = StyleSheet.create({
  field: {
    height: dw(55),
    marginBottom: dh(12),
    paddingHorizontal: dw(25),
    borderRadius: dw(27.5),
    backgroundColor: COLORS.WHITE,
    fontSize: dw(18),
    letterSpacing: dw(-0.46),
    textAlign: 'left',
  },
})
