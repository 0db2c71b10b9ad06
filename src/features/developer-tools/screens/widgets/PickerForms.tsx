import { useRef, useState } from 'react'
import { addDays, formatDate, today } from '@/core/dates/date'
import { Button } from '@/ui/buttons/Button'
import { DateTimePicker, type DateTimePickerHandle } from '@/ui/pickers/DateTimePicker'
import { PickerComponent } from '@/ui/pickers/PickerComponent'
import { Form } from './Forms'
import { TEXTS } from './samples'

const { DATE, DATE_SINGLE, TIME } = DateTimePicker.MODE
const WORDS = [Object.values(TEXTS), [1, 2, 3]]

export function PickerForms() {
  const [value, setValue] = useState('')
  const [rows, setRows] = useState([1, 0])
  const dates = useRef<DateTimePickerHandle>(null)
  const tell = (date: Date) => setValue(formatDate(date, 'YYYY-MM-DD HH:mm'))
  return (
    <>
      <Form name={`time with the part of the day: ${value}`}>
        <DateTimePicker mode={TIME} dayCycle selectTime="08:30" onChange={tell} />
      </Form>
      <Form name="time">
        <DateTimePicker mode={TIME} />
      </Form>
      <Form name="date">
        <DateTimePicker mode={DATE} selectDate="1990-02-28" onChange={tell} />
      </Form>
      <Form name="one of some days">
        <DateTimePicker
          ref={dates}
          mode={DATE_SINGLE}
          startDate={addDays(today(), -20)}
          endDate={addDays(today(), 5)}
          selectDate={addDays(today(), -3)}
          onChange={tell}
        />
        <Button title="Today" onPress={() => dates.current?.setSelectDate()} />
      </Form>
      <Form name={`any rows, three of them visible: ${rows.join(', ')}`}>
        <PickerComponent values={WORDS} currentValue={rows} onSelect={setRows} visibleValues={3} height={150} />
      </Form>
    </>
  )
}
