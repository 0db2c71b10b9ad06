import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { AddButton } from '@/ui/buttons/AddButton'
import { BOTTOM_OFFSET, dw, WINDOW } from '@/ui/theme/dimensions'

type Props = { onPress: () => void; onMeasured: (height: number) => void }

/** The floating plus button at the bottom of the catalogue. */
export const AddOwnHabitComponent = memo(function AddOwnHabitComponent({ onPress, onMeasured }: Props) {
  return (
    <View style={styles.footer} onLayout={({ nativeEvent }) => onMeasured(nativeEvent.layout.height)}>
      <AddButton onPress={onPress} style={styles.button} />
    </View>
  )
})

/** On long screens the third card's button is at the bottom right. */
const IS_LONG = WINDOW.height > 2 * WINDOW.width

const styles = StyleSheet.create({
  footer: { position: 'absolute', right: 0, bottom: BOTTOM_OFFSET, left: 0, pointerEvents: 'box-none' },
  button: IS_LONG
    ? { alignSelf: 'center', marginTop: dw(20), marginBottom: dw(10) }
    : { marginVertical: dw(20), marginRight: dw(20) },
})
