/*
 * Offers the numbers from 1 upwards on a wheel and reports the chosen one when the save button is
 * pressed.
 */
import { memo, useState } from 'react'
import { t } from '@/core/texts'
import { Modal } from '@/ui/dialogs/Modal'
import { PickerComponent } from '@/ui/pickers/PickerComponent'
import { SaveButton } from './SaveButton'

type Props = {
  visible: boolean
  frequencyValue: number
  setFrequencyValue: (frequency: number) => void
  onClose: () => void
}

const MOST_TIMES = 5

/** A picker for the number of times a day. */
export const FrequencyTimesPicker = memo(function FrequencyTimesPicker(props: Props) {
  const { visible, frequencyValue, setFrequencyValue, onClose } = props
  // Turning the wheel changes just this state. It is set again whenever the dialog is about to
  // show, so a choice that was cancelled earlier does not come back.
  const [chosen, setChosen] = useState(frequencyValue)
  // An existing habit may have more.
  const count = Math.max(MOST_TIMES, frequencyValue)
  // The wheel has a single column, and its rows count from 0: row 2 stands for 3 times. A habit
  // with 7 times gets seven rows, so its current value can be selected.
  const values = [Array.from({ length: count }, (_, index) => index + 1)]

  return (
    <Modal
      visible={visible}
      label={t('MODALS.FREQUENCY_PICKER.TITLE')}
      // Otherwise turning the wheel could close the sheet.
      canHiddenOnSwipe={false}
      onClose={onClose}
      onModalWillShow={() => setChosen(frequencyValue)}
    >
      <SaveButton text={t('MODALS.FREQUENCY_PICKER.SAVE')} onPress={() => setFrequencyValue(chosen)} />
      <PickerComponent
        values={values}
        labels={[t('MODALS.FREQUENCY_PICKER.TITLE')]}
        currentValue={[chosen - 1]}
        onSelect={([row]) => setChosen(row + 1)}
      />
    </Modal>
  )
})
