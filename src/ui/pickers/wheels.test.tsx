import { act, fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { Provider } from 'react-redux'
import { createTestStore } from '../../../testing/store'
import { formatDate } from '@/core/dates/date'
import { DateTimePicker } from './DateTimePicker'
import { PickerComponent } from './PickerComponent'

const ROW = 50

function Rows({ onSelect }: { onSelect: (row: number) => void }) {
  const [rows, setRows] = useState([2])
  const select = (chosen: number[]) => {
    setRows(chosen)
    onSelect(chosen[0])
  }
  return (
    <PickerComponent
      labels={['Minute']}
      values={[[0, 1, 2, 3, 4, 5]]}
      currentValue={rows}
      onSelect={select}
      height={5 * ROW}
    />
  )
}

it.each([
  [
    'a time',
    (tell: (value: number) => void) => (
      <DateTimePicker
        mode="time"
        selectTime="08:02"
        height={5 * ROW}
        onChange={date => tell(Number(formatDate(date, 'mm')))}
      />
    ),
  ],
  ['a row', (tell: (value: number) => void) => <Rows onSelect={tell} />],
])('counts %s as chosen while its wheel still moves, and does not hold the wheel back', (_, draw) => {
  jest.useFakeTimers()
  const tell = jest.fn()
  render(<Provider store={createTestStore()}>{draw(tell)}</Provider>)
  const wheel = screen.getByRole('slider', { name: 'Minute' })
  const pull = jest.fn()
  wheel.scrollTo = pull
  for (const offset of [2.2, 3.1, 4.1]) {
    wheel.scrollTop = offset * ROW
    fireEvent.scroll(wheel)
    act(() => jest.advanceTimersByTime(20))
  }
  expect(tell).toHaveBeenLastCalledWith(4)
  expect(pull).not.toHaveBeenCalled()
  jest.useRealTimers()
})
