import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { createTestStore } from '../../../testing/store'
import { SelectContainer } from './SelectContainer'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const wait = () => act(() => jest.advanceTimersByTimeAsync(1000))
const press = async (name: string) => {
  fireEvent.click(screen.getByRole('button', { name }))
  await wait()
}
const type = (value: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value } })

async function openOther() {
  const onPress = jest.fn()
  render(
    <Provider store={createTestStore()}>
      <SelectContainer data={['at home']} onPress={onPress} />
    </Provider>,
  )
  await press('other')
  return onPress
}

it('takes an own answer once, from the arrow or the return key, when its sheet has gone', async () => {
  const onPress = await openOther()
  type('on the roof ')
  fireEvent.click(screen.getByRole('button', { name: 'Next' }))
  fireEvent.keyDown(screen.getByRole('textbox'), { key: 'Enter' })
  fireEvent.blur(screen.getByRole('textbox'))
  expect(onPress).not.toHaveBeenCalled()
  await wait()
  expect(onPress.mock.calls).toEqual([['on the roof ']])
  expect(screen.queryByRole('textbox')).toBeNull()
})

it('drops a text whose sheet was closed, and a blank one', async () => {
  const onPress = await openOther()
  type('half a thou')
  fireEvent.blur(screen.getByRole('textbox'))
  await press('Close')
  await press('other')
  expect((screen.getByRole('textbox') as HTMLTextAreaElement).value).toBe('')
  type('   ')
  fireEvent.keyDown(screen.getByRole('textbox'), { key: 'Enter' })
  await wait()
  expect(screen.queryByRole('button', { name: 'Next' })).toBeNull()
  expect(onPress).not.toHaveBeenCalled()
})
