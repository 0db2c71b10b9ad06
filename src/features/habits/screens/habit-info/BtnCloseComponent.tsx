/*
 * Draws a black close button with a background, centred across its row and dw(10) from the right,
 * and hands the press to the parent.
 */
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { CloseButton } from '@/ui/buttons/CloseButton'
import { dw } from '@/ui/theme/dimensions'

type Props = { disabled?: boolean; onPress: () => void }

export const BtnCloseComponent = memo(function BtnCloseComponent({ disabled, onPress }: Props) {
  return <CloseButton color="BLACK" hasBg disabled={disabled} onPress={onPress} style={styles.button} />
})

const styles = StyleSheet.create({ button: { alignSelf: 'center', marginRight: dw(10) } })
