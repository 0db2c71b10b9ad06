/*
 * Draws a column of small answer rows for a question that allows several answers. It keeps no
 * state: the parent owns the selection and learns of presses through `onPress`.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import type { Picture } from '@/ui/pictures/images'
import { dw } from '@/ui/theme/dimensions'
import { AnswerRow } from './AnswerRow'

type Props<Id extends string> = {
  data: { id: Id; image: Picture; text: string }[]
  /**
   * A row is active when its id occurs here, so a press shows no change until the parent passes a
   * new list.
   */
  selectedItems: Id[]
  onPress: (id: Id, isActive: boolean) => void
}

/** What keeps people motivated, with multiple choice. */
export function MotivationListComponent<Id extends string>({ data, selectedItems, onPress }: Props<Id>) {
  return (
    <View style={styles.rows}>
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
    </View>
  )
}

const styles = StyleSheet.create({ rows: { gap: dw(10) } })
