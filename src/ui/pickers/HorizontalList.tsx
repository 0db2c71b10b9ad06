import { memo } from 'react'
import { ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native'
import { keepFocus } from '@/ui/inputs/keyboard'
import { addStripControls } from '@/ui/lists/categories/strip-controls'
import { dw } from '@/ui/theme/dimensions'
import { SelectItem } from './SelectItem'

type Props = Omit<ScrollViewProps, 'horizontal' | 'children'> & {
  /** All different. */
  data: readonly string[]
  onPress: (text: string) => void
}

/** A horizontal list of texts to choose from. While the keyboard is open, it needs `keyboardShouldPersistTaps`. */
export const HorizontalList = memo(function HorizontalList({ data, onPress, ...rest }: Props) {
  return (
    <ScrollView ref={addStripControls} showsHorizontalScrollIndicator={false} {...rest} horizontal>
      <View ref={rest.keyboardShouldPersistTaps ? keepFocus : undefined} style={styles.chips}>
        {data.map(text => (
          <SelectItem key={text} text={text} onPress={onPress} />
        ))}
      </View>
    </ScrollView>
  )
})

const styles = StyleSheet.create({
  // The shadows of the chips need room above and below.
  chips: { flexDirection: 'row', gap: dw(10), paddingVertical: dw(10) },
})
