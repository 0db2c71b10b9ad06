/*
 * Tests the dialogs and the banner through what a user meets: headings, focus, texts and the order
 * of callbacks. Elements are rendered inside a store provider, then fake time is moved on with
 * `wait`, since animations, queue and banner need time to pass. `Exit` plays the parent that owns
 * `visible`, and collects results in an array for the test to compare.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react'
import { useState } from 'react'
import { Provider } from 'react-redux'
import { Button } from '@/ui/buttons/Button'
import { TextComponent } from '@/ui/text/TextComponent'
import { createTestStore } from '../../../testing/store'
import { BannerHost } from './BannerHost'
import { hideLastingNotification, leaveNotificationBehind, showNotificationError } from './banner'
import { ExitModal } from './ExitModal'
import { Modal } from './Modal'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const store = createTestStore()
const show = (element: React.ReactElement) => render(<Provider store={store}>{element}</Provider>)
// In steps, because a step's changes are drawn at its end.
async function wait(ms = 700) {
  // The default of 700 ms makes seven steps. It covers the 500 ms closing animation and the 50 ms
  // pause of the queue, so a waiting dialog is already drawn afterwards, though its own opening
  // may still run.
  for (let passed = 0; passed < ms; passed += 100) await act(() => jest.advanceTimersByTimeAsync(100))
}
/**
 * Role queries skip what is hidden from screen readers, so the headings of a covered screen do not
 * appear here.
 */
const titles = () => screen.queryAllByRole('heading').map(title => title.textContent)

function Exit({ title, log, children }: { title: string; log: string[]; children?: React.ReactNode }) {
  const [isOpen, setIsOpen] = useState(true)
  const close = () => setIsOpen(false)
  return (
    <>
      <ExitModal
        visible={isOpen}
        title={title}
        onAccept={close}
        onCancel={close}
        onModalHide={({ action }) => log.push(`${title} ${action}`)}
      />
      {children}
    </>
  )
}

it('shows dialogs that are asked for at once one after the other, and closes with Escape', async () => {
  const log: string[] = []
  show(
    <>
      <Exit title="First" log={log} />
      <Exit title="Second" log={log} />
    </>,
  )
  await wait()
  expect(titles()).toEqual(['First'])
  fireEvent.click(screen.getByText('Yes'))
  await wait()
  expect([titles(), log]).toEqual([['Second'], ['First accept']])
  fireEvent.keyUp(document, { key: 'Escape' })
  await wait()
  expect([titles(), log]).toEqual([[], ['First accept', 'Second none']])
})

it('lays a dialog on top of the one that holds it, and lets screen readers into the topmost only', async () => {
  const focus = () => document.activeElement?.textContent
  show(
    <>
      <TextComponent role="heading">Screen</TextComponent>
      <Modal visible>
        <Exit title="Inner" log={[]} />
        <TextComponent role="heading">Outer</TextComponent>
        <Button title="Save" />
      </Modal>
    </>,
  )
  await wait()
  // Inner opens although Outer still holds its turn, because a dialog inside another skips the
  // queue. In the queue it would wait for Outer to close.
  expect([titles(), focus()]).toEqual([['Inner'], 'Yes'])
  fireEvent.click(within(screen.getByRole('dialog', { name: 'Inner' })).getByText('Cancel'))
  await wait()
  expect([titles(), focus()]).toEqual([['Outer'], 'Save'])
  screen.getByRole('dialog', { name: 'Outer' })
})

it('moves the focus to content that replaces the old one', async () => {
  const draw = (hasOld: boolean, hasNew: boolean) => (
    <Provider store={store}>
      <Modal visible>
        {hasNew && <TextComponent role="heading">Well done</TextComponent>}
        {hasOld && <TextComponent role="heading">Check it</TextComponent>}
        {hasOld && <Button title="Check" />}
      </Modal>
    </Provider>
  )
  const { rerender } = render(draw(true, false))
  await wait()
  expect(document.activeElement?.textContent).toBe('Check')
  rerender(draw(true, true)) // while one fades into the other
  rerender(draw(false, true))
  // No time is advanced after the last render, so the focus has to move without waiting for a
  // timer.
  expect(document.activeElement?.textContent).toBe('Well done')
})

it('only asks to be closed, and tells each phase', async () => {
  const log: string[] = []
  const say = (word: string) => () => void log.push(word)
  const phases = {
    onModalWillShow: say('entering'),
    onModalShow: say('shown'),
    onModalWillHide: say('leaving'),
    onModalHide: say('gone'),
  }
  const draw = (visible: boolean) => (
    <Provider store={store}>
      <Modal visible={visible} onClose={say('close?')} onBackdropPress={say('backdrop')} {...phases}>
        <TextComponent>Content</TextComponent>
      </Modal>
    </Provider>
  )
  const { rerender } = render(draw(true))
  await wait()
  // `visible` stays true until the next `draw`, so the press only adds two log entries, "close?"
  // before "backdrop", and the content remains.
  fireEvent.click(screen.getByTestId('backdrop'))
  await wait()
  expect(screen.queryByText('Content')).not.toBeNull()
  rerender(draw(false))
  await wait()
  expect(log).toEqual(['entering', 'shown', 'close?', 'backdrop', 'leaving', 'gone'])
  expect(screen.queryByText('Content')).toBeNull()
})

it('shortens a lasting banner after a while, and brings it back after others until it is hidden', async () => {
  // The host comes first: `showNotificationError` returns at once while none is registered.
  show(<BannerHost />)
  const banner = () => screen.queryByRole('alert')?.textContent
  act(() => showNotificationError({ title: 'Connection lost', text: 'Check it', isUseAutoHide: false }))
  await wait(4000)
  expect(banner()).toBe('Connection lostCheck it')
  // Moving in takes 800 ms and the stay 5000, so the full banner retires at about 5800, and its
  // slim form, which has no text, is up well before 8000.
  await wait(4000)
  expect(banner()).toBe('Connection lost')
  const fail = () => act(() => showNotificationError({ title: 'Sorry', text: 'Try again' }))
  fail()
  await wait(4500)
  // The repeated message restarts the 5 seconds at 4500, so it lasts until about 9500 and is still
  // there at 9000. Without the restart it would retire at about 6100: 300 for the old banner to
  // leave, 800 to come in, 5000 to stay.
  fail()
  await wait(4500)
  expect(banner()).toBe('SorryTry again')
  await wait(6500)
  expect(banner()).toBe('Connection lost')

  const leavePage = () => act(() => leaveNotificationBehind())
  fail()
  leavePage() // it was sent ahead to the next page
  await wait(2000)
  expect(banner()).toBe('SorryTry again')
  // By now the banner has stopped moving, so the same call retires it and the lasting one returns.
  leavePage()
  await wait(2000)
  expect(banner()).toBe('Connection lost')
  act(() => hideLastingNotification())
  await wait(500)
  expect(banner()).toBeUndefined()
})
