/*
 * Runs the reset screen against a real store, faked server answers and a fake clock, finding
 * fields by label and buttons by role. The tests cover the whole way through the three steps,
 * going back while a request is pending, and a code that is refused at the last step. Requests are
 * collected in order, so that the tests can check what was sent and how often.
 */
import { NavigationRouteContext } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { answerRequests, createTestStore, Refusal } from '../../../../../testing/store'
import { navigationService } from '@/core/navigation/navigation-service'
import { ResetPasswordScreen } from './ResetPasswordScreen'

/**
 * Replaced by an empty function, so the screen stays mounted after the last step and the calls can
 * be counted.
 */
const goBack = jest.spyOn(navigationService, 'goBack').mockImplementation(() => {})

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * The async variant lets promises settle between timers, and `act` applies the state changes that
 * follow from them.
 */
const wait = (ms = 100) => act(() => jest.advanceTimersByTimeAsync(ms))
const type = (label: string, value: string) => fireEvent.change(screen.getByLabelText(label), { target: { value } })
const button = (name: string) => screen.getByRole('button', { name })
const isOff = (name: string) => button(name).getAttribute('aria-disabled') === 'true'
/**
 * Clicks twice on the same element before any time passes. A step that let the second click
 * through would show up as a duplicate in the list of requests.
 */
const press = async (name: string) => {
  const target = button(name)
  fireEvent.click(target)
  fireEvent.click(target)
  await wait()
}

const open = () =>
  render(
    <Provider store={createTestStore()}>
      <NavigationRouteContext value={{ key: 'reset', name: 'RESET_PASSWORD' }}>
        <ResetPasswordScreen />
      </NavigationRouteContext>
    </Provider>,
  )

it('leads from address to code to password, each request sent once', async () => {
  const requests = answerRequests({
    'POST reset-password/send-code': () => true,
    'POST reset-password/verify-code': () => true,
    'POST reset-password/change-password': () => true,
  })
  open()
  type("What's your email?", ' Ann@Example.com ')
  await press('Request Code')

  // Another code is offered after two minutes, and two minutes after each one.
  await wait(118_000)
  // The 0.1 seconds waited by `press` and these 118 are still short of the 120 that the countdown
  // takes. The next two seconds go past it.
  expect(screen.queryByRole('button', { name: 'Send code again' })).toBeNull()
  await wait(2_000)
  type('Verify Code', '999')
  await press('Send code again')
  expect(screen.getByLabelText('Verify Code')).toHaveProperty('value', '')

  // The first code is a digit short and the second has six characters but not six digits. The
  // third passes because the field removes the space.
  for (const [code, off] of Object.entries({ '12345': true, '12345x': true, '123 456': false })) {
    type('Verify Code', code)
    expect(isOff('Confirm Code')).toBe(off)
  }
  await press('Confirm Code')

  type('New password (min 8 symbols)', '1234567')
  expect(isOff('Save')).toBe(true)
  type('New password (min 8 symbols)', '12345678')
  await press('Save')

  const email = 'ann@example.com'
  // The address arrives trimmed and in lower case. The two `send-code` rows are the first request
  // and the resend, so the double clicks have added none.
  expect(requests.map(({ path, body }) => [path.split('/')[1], body.email, body.code, body.password])).toEqual([
    ['send-code', email, undefined, undefined],
    ['send-code', email, undefined, undefined],
    ['verify-code', email, '123456', undefined],
    ['change-password', email, '123456', '12345678'],
  ])
  expect(goBack).toHaveBeenCalledTimes(1)
})

it('stays where the person has gone back to, and asks for the code that was sent last', async () => {
  // Answers with `true` after a second, which leaves time to act while a request is under way.
  const later = () => new Promise(resolve => setTimeout(resolve, 1000, true))
  const requests = answerRequests({ 'POST reset-password/send-code': later, 'POST reset-password/verify-code': later })
  open()
  type("What's your email?", 'ann@example.com')
  await press('Request Code')
  // The code goes to the address that was sent, whatever happens to the field.
  type("What's your email?", 'ben@example.com')
  await wait(1000)
  type('Verify Code', '123456')
  await press('Confirm Code')
  expect(requests[1].body.email).toBe('ann@example.com')
  // The verification has run for 100 ms of its second here. Its answer comes during the next wait
  // and must not open the password step.
  fireEvent.click(button('Back'))
  await wait(1000)
  expect(isOff('Request Code')).toBe(false)

  await press('Request Code')
  await wait(1000)
  expect(screen.getByLabelText('Verify Code')).toHaveProperty('value', '')
})

it.each([
  [15, 'another phone has asked for a new code'],
  [16, 'the code has expired'],
])('goes back to the code with error %s, because %s', async code => {
  answerRequests({
    'POST reset-password/send-code': () => true,
    'POST reset-password/verify-code': () => true,
    'POST reset-password/change-password': () => new Refusal(400, code),
  })
  open()
  type("What's your email?", 'ann@example.com')
  await press('Request Code')
  type('Verify Code', '123456')
  await press('Confirm Code')
  type('New password (min 8 symbols)', '12345678')
  await press('Save')
  // The refusal comes at the password step, so an empty code field shows that the screen has gone
  // back and dropped the old code. The resend link is there at once, without the two-minute wait.
  expect(screen.getByLabelText('Verify Code')).toHaveProperty('value', '')
  expect(button('Send code again')).toBeTruthy()
})
