import { act, fireEvent, render, screen } from '@testing-library/react'
import { Animated, Keyboard } from 'react-native'
import { Provider } from 'react-redux'
import { createTestStore } from '../../../../../../testing/store'
import type { CoursePage } from '@/features/courses/state/page-records'
import type { PageDraftContent } from '@/features/courses/state/records'
import { PAGE_COMPONENTS } from './PageComponent'
import type { PageProps } from './page-props'

/** A phone on which notifications were refused. In browsers no permission is needed. */
jest.mock('@/platform/notifications/permissions', () => {
  const refuse = async () => ({ alert: false })
  return { getNotificationPermissions: refuse, askForNotifications: refuse }
})

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const wait = () => act(() => jest.advanceTimersByTimeAsync(1000))

/** Renders a page and records its results. */
async function open(page: Partial<CoursePage>, stored?: PageDraftContent) {
  const onNext = jest.fn(async () => true)
  const setIsEdited = jest.fn()
  const store = createTestStore()
  const shown = new Animated.Value(1)
  const Page = PAGE_COMPONENTS[page.type!] as React.ComponentType<Partial<PageProps>>
  const draw = (changes: Partial<PageProps>) => (
    <Provider store={store}>
      <Page
        data={{ id: 5, ...page } as never}
        draft={stored ? { idPage: 5, content: stored } : null}
        button={{ type: 'small' }}
        animValue={shown}
        animValueButton={shown}
        animHeaderValue={new Animated.Value(0)}
        disabledButtons={false}
        onNext={onNext}
        setIsEdited={setIsEdited}
        {...changes}
      />
    </Provider>
  )
  const { rerender } = render(draw({}))
  await wait()
  return {
    isEdited: () => setIsEdited.mock.lastCall?.[0] as boolean,
    handedOver: () => (onNext.mock.calls as unknown as [{ draft: unknown }][]).map(([{ draft }]) => draft),
    change: (changes: Partial<PageProps>) => rerender(draw(changes)),
  }
}

const press = async (name: string, role = 'button') => {
  fireEvent.click(screen.getByRole(role, { name }))
  await wait()
}
const field = () => screen.getByRole('textbox') as HTMLTextAreaElement
const type = (value: string) => fireEvent.change(field(), { target: { value } })

const FORM: Partial<CoursePage> = {
  type: 'form_multiple',
  content: {
    title: 'My plan B',
    multiple_answers: ['no time', 'forgotten', 'tired'].map(field_name => ({
      field_name,
      field_hint: '',
      use_for_photo: false,
    })),
    examples: ['do half of it', 'ask a friend'],
  },
}

describe('a form', () => {
  it('hands over what was written, without blanks, once nobody writes any more', async () => {
    const { handedOver } = await open(FORM)
    type(' a minute ')
    expect(screen.queryByRole('button', { name: 'Next' })).toBeNull()
    await press('Add: tired')
    type('   ')
    fireEvent.blur(field())
    await press('Next')
    expect(handedOver()).toEqual([{ 0: 'a minute' }])
  })

  it('can be handed over once the keyboard is closed, although the field keeps the focus', async () => {
    const listen = jest.spyOn(Keyboard, 'addListener')
    const { handedOver } = await open(FORM)
    const tell = (name: string) => act(() => listen.mock.calls.findLast(([event]) => event === name)?.[1]({} as never))
    type('a minute')
    tell('keyboardDidHide')
    tell('keyboardDidShow')
    expect(screen.queryByRole('button', { name: 'Next' })).toBeNull()
    tell('keyboardDidHide')
    await press('Next')
    expect(handedOver()).toEqual([{ 0: 'a minute' }])
  })

  it('puts an example into the field being written in, else into the first empty one', async () => {
    const { handedOver, change } = await open(FORM, { 0: 'a minute' })
    change({ disabledButtons: true })
    await press('ask a friend')
    change({ disabledButtons: false })
    await press('Add: tired')
    await press('ask a friend')
    await press('do half of it')
    // The examples are hidden, so the remaining match is the answer.
    expect(screen.getAllByRole('button', { name: 'ask a friend' })).toHaveLength(1)
    await press('Next')
    expect(handedOver()).toEqual([{ 0: 'a minute', 1: 'do half of it', 2: 'ask a friend' }])
  })

  it('opens an answer with the cursor behind its text', async () => {
    await open(FORM, { 0: 'a minute' })
    await press('a minute')
    expect([document.activeElement, field().selectionStart]).toEqual([field(), 'a minute'.length])
  })

  it('takes answers that arrive late, and keeps what is typed by then', async () => {
    const { handedOver, change, isEdited } = await open(FORM)
    expect(isEdited()).toBe(false)
    type('new')
    expect(isEdited()).toBe(true)
    change({ draft: { idPage: 5, content: { 0: 'old', 1: 'also old' } } })
    fireEvent.blur(field())
    await press('Next')
    expect(handedOver()).toEqual([{ 0: 'new', 1: 'also old' }])
  })
})

describe('a question', () => {
  const question: Partial<CoursePage> = { type: 'selector', content: { options: ['tea', 'a song'], other_limit: 40 } }
  const answer = (text: string) => ({
    text,
    title: '',
    use_for_photo: false,
    use_for_result: false,
    isSelectorAnswer: true as const,
  })

  it('shows an own answer of an earlier visit as the chosen chip, also when it arrives late', async () => {
    const { change } = await open(question)
    change({ draft: { idPage: 5, content: answer('a nap') } })
    const chips = screen.getAllByRole('radio')
    expect(chips.map(chip => [chip.textContent, chip.getAttribute('aria-checked')])).toEqual([
      ['tea', 'false'],
      ['a song', 'false'],
      ['a nap', 'true'],
    ])
  })

  it('waits with the answer while its page comes in, and takes no second one meanwhile', async () => {
    const { handedOver, change } = await open(question)
    change({ disabledButtons: true })
    await press('tea', 'radio')
    await press('a song', 'radio')
    expect(handedOver()).toEqual([])
    change({ disabledButtons: false })
    await wait()
    expect(handedOver()).toEqual([answer('tea')])
  })
})

test.each<[string, Partial<CoursePage>, PageDraftContent | undefined, unknown]>(
  [
    [
      'an amount that the wheel lacks',
      { picker_type: 'units' },
      { value: 15, unit: 'glass' },
      { value: 1, unit: 'glass' },
    ],
    ['an amount', { picker_type: 'units' }, { value: 20, unit: 'page' }, { value: 20, unit: 'page' }],
    ['a time', { picker_type: 'time' }, { time: '08:30', id: 7 }, { time: '08:30', id: 7 }],
  ].map(([name, content, ...rest]) => [name, { type: 'picker', content }, ...rest] as never),
)('the wheel hands over %s as it shows it', async (_, page, stored, expected) => {
  const { handedOver } = await open(page, stored)
  await press('Next')
  expect(handedOver()).toEqual([expected])
})

it('means every day until days are chosen', async () => {
  const { handedOver } = await open({ type: 'week_days', content: { title: 'Which days?' } }, { days: [] })
  await press('Next')
  await press('Monday', 'checkbox')
  await press('Next')
  expect(handedOver()).toMatchObject([{ days: { length: 7 } }, { days: ['monday'] }])
})

describe('the reminder of a habit', () => {
  const page: Partial<CoursePage> = { type: 'habit_reminder', content: { title: 'Shall I remind you?' } }
  const button = { type: 'big', name: 'Remind Me', skip: true, skip_name: 'No reminder' } as const

  it('asks once more before it leaves the habit without one', async () => {
    const { handedOver, change } = await open(page, { time: '07:15', id: 3 })
    change({ button })
    await press('No reminder')
    expect(handedOver()).toEqual([])
    await press('No, thanks')
    expect(handedOver()).toEqual([{ has_notify: false, time: '07:15', id: 3 }])
  })

  it('keeps the time of somebody who refuses notifications', async () => {
    const { handedOver, change } = await open(page)
    change({ button })
    await press('Remind Me')
    expect(handedOver()).toEqual([{ has_notify: false, time: '10:00', id: undefined }])
  })
})
