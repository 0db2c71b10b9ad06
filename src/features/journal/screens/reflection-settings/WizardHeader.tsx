/*
 * Lays out the top row of the wizard, with the back button at one end and the close button at the
 * other, and hands both presses straight to the caller, so any question before leaving has to be
 * asked there.
 */
import { StyleSheet, View } from 'react-native'
import type { ThemeName } from '@/features/journal/components/themes'
import { CloseButton } from '@/ui/buttons/CloseButton'
import { PrevButton } from '@/ui/buttons/PrevButton'
import { dw, HEADER_HEIGHT } from '@/ui/theme/dimensions'

type Props = { color: ThemeName; onBack: () => void; onClose: () => void }

export const WizardHeader = ({ color, onBack, onClose }: Props) => (
  <View style={styles.row}>
    <PrevButton color={color} onPress={onBack} style={styles.back} />
    <CloseButton color={color} onPress={onClose} style={styles.close} />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: HEADER_HEIGHT },
  back: { alignSelf: 'center' },
  close: { alignSelf: 'center', marginRight: dw(10) },
})
