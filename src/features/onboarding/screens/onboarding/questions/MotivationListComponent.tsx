import { ScrollView, StyleSheet } from 'react-native'
import { t } from '@/core/texts'
import type { Picture } from '@/ui/pictures/images'
import { dw } from '@/ui/theme/dimensions'
import { AnswerRow } from './AnswerRow'

type Props<Id extends string> = {
  data: { id: Id; image: Picture; text: string }[]
  selectedItems: Id[]
  onPress: (id: Id, isActive: boolean) => void
}

/** What keeps people motivated, with multiple choice. */
export function MotivationListComponent<Id extends string>({ data, selectedItems, onPress }: Props<Id>) {
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.rows}
    >
      {data.map(({ id, image, text }) => (
        <AnswerRow
          key={id}
          id={id}
          size="small"
          title={t(text)}
          image={image}
          isActive={selectedItems.includes(id)}
          onPress={onPress}
        />
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  // Leaves space for the glow around the first row.
  list: { marginTop: -dw(26) },
  rows: { gap: dw(10), paddingTop: dw(26), paddingBottom: dw(130) },
})
