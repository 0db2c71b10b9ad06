/*
 * Shows the controls for choosing answers, hints, weekdays and steps. The choices are kept here,
 * passed down as props and changed through callbacks, and the form names print them so that each
 * change can be read. The strip and the modal write to the same text, and the weekday pickers of
 * all themes share one list, so a change in one shows in the others.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DAYS_NAMES, type Weekday } from '@/core/dates/constants'
import { StepsPickerComponent } from '@/features/habits/components/StepsPickerComponent'
import { Button } from '@/ui/buttons/Button'
import { DaysWeekPicker } from '@/ui/pickers/DaysWeekPicker'
import { HorizontalList } from '@/ui/pickers/HorizontalList'
import { OtherModal } from '@/ui/pickers/OtherModal'
import { SelectContainer } from '@/ui/pickers/SelectContainer'
import { dw } from '@/ui/theme/dimensions'
import { Form } from './Forms'
import { LONG, TRICKY } from './samples'

const ANSWERS = ['more energy', 'a clear head', 'better sleep', 'time for myself']
const HINTS = ['Running', 'Family', 'Brunch', 'Reading', 'A walk by the sea']
/**
 * These are translation keys, not texts to show as they are.
 */
const OWN = { i18nTitle: 'MODALS.ADD_SPHERE.TITLE', i18nPlaceholder: 'MODALS.ADD_SPHERE.PLACEHOLDER' }

/**
 * Returns a new array, which React needs to notice the change. With ['a', 'b'], pressing 'a' gives
 * ['b'], and pressing it again gives ['b', 'a'], so the order follows the presses. Answers are
 * told apart by their text alone, so equal texts would be switched together.
 */
const toggle = (list: string[], text: string) =>
  list.includes(text) ? list.filter(each => each !== text) : [...list, text]

export function ChoiceForms() {
  const [one, setOne] = useState('a clear head')
  const [several, setSeveral] = useState(ANSWERS.slice(0, 2))
  const [days, setDays] = useState<Weekday[]>([DAYS_NAMES.MONDAY])
  // Value and unit are kept in one object, as the picker reports both at once and takes them as
  // separate props through the spread.
  const [steps, setSteps] = useState<{ value: number; unit: string }>({ value: 5, unit: 'minute' })
  const [isOpen, setIsOpen] = useState(false)
  const [own, setOwn] = useState('')
  return (
    <>
      <Form name={`one answer: ${one}`}>
        <SelectContainer data={ANSWERS} selectedText={one} onPress={setOne} />
      </Form>
      <Form name={`several answers: ${several.join(', ')}`}>
        <SelectContainer
          data={[...ANSWERS, TRICKY, LONG.slice(0, 90)]}
          selectedTextArray={several}
          onPress={text => setSeveral(toggle(several, text))}
        />
      </Form>
      <Form name="strip of texts">
        <HorizontalList data={HINTS} onPress={setOwn} />
      </Form>
      <Form name={`own text with hints: ${own}`}>
        <Button title="Open" onPress={() => setIsOpen(true)} />
        <OtherModal
          visible={isOpen}
          modalInfo={OWN}
          hints={HINTS}
          onHide={() => setIsOpen(false)}
          onPressOtherVariant={({ title }) => {
            // The modal's visibility comes from isOpen, so the handler closes it as well as taking
            // the title.
            setOwn(title)
            setIsOpen(false)
          }}
        />
      </Form>
      {Object.values(DaysWeekPicker.THEMES).map(theme => (
        <Form key={theme} name={`days, ${theme}: ${days.join(', ')}`}>
          <View style={styles.days}>
            <DaysWeekPicker select={days} onSelect={setDays} theme={theme} />
          </View>
        </Form>
      ))}
      <Form name={`small steps: ${steps.value} ${steps.unit}`}>
        <StepsPickerComponent {...steps} onChange={(value, unit) => setSteps({ value, unit })} />
      </Form>
    </>
  )
}

const styles = StyleSheet.create({ days: { paddingHorizontal: dw(15) } })
