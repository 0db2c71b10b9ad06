import { StyleSheet, View } from 'react-native'
import { HtmlParser } from '@/ui/text/HtmlParser'
import { dh, dw } from '@/ui/theme/dimensions'
import { TEXT_LOOK } from './article-text'
import type { ElementProps } from './element-props'

export const TextElement = ({ fields: { text }, isFirst }: ElementProps<'text'>) => (
  <View style={[styles.column, isFirst && styles.first]}>
    <HtmlParser {...TEXT_LOOK} html={text} />
  </View>
)

const styles = StyleSheet.create({
  column: { marginHorizontal: dw(25) },
  // Compensates for the top margin of the first paragraph.
  first: { marginTop: dh(-10) },
})
