/*
 * Shows the times of a habit in a dialog and lets a person delete some until the wanted frequency
 * is reached. Deleting changes a local copy of the slots, and the title counts down what is left
 * to delete. The caller gets the result through onSave; closing the dialog reports no times.
 */
import { memo, useState } from 'react'
import { LayoutAnimation, ScrollView, StyleSheet } from 'react-native'
import { formatTime } from '@/core/dates/time'
import { t } from '@/core/texts'
import { Modal } from '@/ui/dialogs/Modal'
import { TextComponent } from '@/ui/text/TextComponent'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import type { UserHabitTimeDraft } from '../../../state/records'
import { countTimes, getOrderTimes, removeTime } from '../../../state/time-slots'
import { Button, SHRINK } from '../Button'
import { SaveButton } from './SaveButton'

type ContentProps = {
  /** The number of times to keep. */
  frequency: number
  times: UserHabitTimeDraft[]
  onSave: (times: UserHabitTimeDraft[]) => void
}

type Props = ContentProps & { visible: boolean; onClose: () => void }

/** Asks which times to delete when the new frequency is lower than the number of times. */
export const DeleteHabitTimesComponent = memo(function DeleteHabitTimesComponent(props: Props) {
  // The rest has to match ContentProps exactly, as it is passed on whole.
  const { visible, onClose, ...content } = props
  return (
    <Modal visible={visible} canHiddenOnSwipe={false} onClose={onClose}>
      <ContentComponent {...content} />
    </Modal>
  )
})

function ContentComponent({ frequency, times, onSave }: ContentProps) {
  // Read from the props once, on mount. Later changes of times do not reach this list until the
  // content is mounted again.
  const [slots, setSlots] = useState(() => getOrderTimes(times))
  const count = countTimes(slots)
  // With five times and a frequency of 3 the surplus is 2. The save button also works before it
  // reaches 0: after one deletion the count is 4, so the cut is at four slots and not at three.
  const surplus = Math.max(0, count - frequency)
  const remove = (index: number) => {
    // Has to come before the state change, because it animates the next layout.
    LayoutAnimation.configureNext(SHRINK)
    setSlots(removeTime(slots, index, frequency))
  }
  // A slot without a time renders nothing but still takes up its index, so the index passed to
  // remove is valid for slots. Slots that have no id yet get a key from their position.
  return (
    <>
      <SaveButton
        text={t('MODALS.DELETE_HABIT_TIMES.SAVE')}
        onPress={() => onSave(slots.slice(0, Math.max(frequency, count)))}
      />
      <TextComponent role="heading" style={styles.title}>
        {getTitle(surplus)}
      </TextComponent>
      <ScrollView style={styles.list} contentContainerStyle={styles.rows}>
        {slots.map(({ id, time, reminder }, index) =>
          time ? (
            <Button
              key={id ?? `new-${index}`}
              type="delete"
              title={formatTime(time)}
              reminder={reminder ? formatTime(reminder) : '-'}
              onPress={() => remove(index)}
            />
          ) : null,
        )}
      </ScrollView>
    </>
  )
}

/**
 * Zero and one have texts of their own; from two on the number is put into the text.
 */
function getTitle(surplus: number) {
  if (surplus === 0) return t('MODALS.DELETE_HABIT_TIMES.TITLE_DONE')
  if (surplus === 1) return t('MODALS.DELETE_HABIT_TIMES.TITLE_ONE')
  return t('MODALS.DELETE_HABIT_TIMES.TITLE', { count: surplus })
}

/**
 * The list is as high as its rows and shrinks to scroll when the dialog has too little room.
 */
const styles = StyleSheet.create({
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    marginTop: dw(15),
    marginBottom: dw(25),
    paddingHorizontal: dw(45),
    fontSize: dw(22),
    letterSpacing: dw(-0.57),
    textAlign: 'center',
  },
  list: { flexGrow: 0, flexShrink: 1 },
  rows: { paddingHorizontal: dw(15), paddingBottom: dw(25) },
})
