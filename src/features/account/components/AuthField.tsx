import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { TextInput } from '@/ui/inputs/TextInput'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'

/**
 * A text field of the sign-in and sign-up forms. Focusing a password clears it, because hidden text is hard to correct.
 */
export function AuthField({ value, onChangeText, secureTextEntry, ...rest }: ComponentProps<typeof TextInput>) {
  return (
    <TextInput
      value={value}
      onChangeText={onChangeText}
      secureTextEntry={secureTextEntry}
      onFocus={secureTextEntry ? () => value && onChangeText?.('') : undefined}
      placeholderTextColor={COLORS.PALE_BROWN}
      autoCapitalize="none"
      autoCorrect={false}
      submitBehavior="submit"
      {...rest}
      style={styles.field}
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
