import { memo, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { dw } from '@/ui/theme/dimensions'
import { OtherModal } from './OtherModal'
import { SelectItem } from './SelectItem'

type Props = {
  /** The answers to choose from, without duplicates. */
  data: readonly string[]
  /** Called with the text of the pressed chip, or with a written answer once its sheet has closed. */
  onPress: (text: string) => void
  /** Called for written answers instead of `onPress`, if a second `onPress` deselects an answer. */
  onWritten?: (text: string) => void
  /** The greatest length of a written answer. */
  limit?: number
  selectedText?: string | null
  /** For questions with several answers. */
  selectedTextArray?: readonly string[] | null
}

const OTHER_TEXTS = {
  i18nTitle: 'MODALS.WRITE_OTHER_SELECTOR.TITLE',
  i18nPlaceholder: 'MODALS.WRITE_OTHER_SELECTOR.PLACEHOLDER',
}

/** Answers to choose from, and "other" to write one. */
export const SelectContainer = memo(function SelectContainer(props: Props) {
  const { data, onPress, onWritten = onPress, limit, selectedText, selectedTextArray } = props
  const [isWriting, setIsWriting] = useState(false)
  const ownAnswer = useRef<string | null>(null)

  const isSelected = (text: string) =>
    selectedTextArray?.length ? selectedTextArray.includes(text) : text === selectedText
  const hide = () => setIsWriting(false)

  const handOverOwnAnswer = () => {
    const answer = ownAnswer.current
    ownAnswer.current = null
    if (answer !== null) onWritten(answer)
  }
  return (
    <View style={styles.chips}>
      {data.map(text => (
        <SelectItem
          key={text}
          role={selectedTextArray ? 'checkbox' : 'radio'}
          text={text}
          selected={isSelected(text)}
          onPress={onPress}
        />
      ))}
      <SelectItem text={t('SELECTORS.OTHER')} onPress={() => setIsWriting(true)} style={styles.other} />
      <OtherModal
        visible={isWriting}
        modalInfo={OTHER_TEXTS}
        limit={limit}
        onHide={hide}
        onPressOtherVariant={({ title }) => {
          ownAnswer.current = title
          hide()
        }}
        onHidden={handOverOwnAnswer}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: dw(10),
    rowGap: dw(12),
    paddingHorizontal: dw(20),
  },
  other: { width: dw(335) },
})
