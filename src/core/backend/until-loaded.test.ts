import { createTestStore } from '../../../testing/store'
import { setIsConnectedAC } from '@/core/app-status/actions'
import { RemoteError } from './remote-error'
import { untilLoaded } from './until-loaded'

const HOUR = 3600 * 1000
const SIGN_OUT = { type: 'USER/UPDATE_DATA', payload: { accessToken: null } }

function setUp(status?: number) {
  const store = createTestStore()
  let isBroken = true
  const send = jest.fn(async () => {
    if (isBroken) throw new RemoteError({ status, name: status === 401 ? 'Unauthorized' : undefined })
  })
  const whenLate = jest.fn()
  const load = untilLoaded(
    () => send,
    () => whenLate,
  )
  const outcome = store.dispatch(load()).then(
    () => 'loaded',
    () => 'failed',
  )
  return { ...store, send, load, whenLate, outcome, repair: () => (isBroken = false) }
}

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

it('gives up the wait after two tries, but not the load, and does not press a server in trouble', async () => {
  const { send, outcome, whenLate, repair } = setUp(500)
  await jest.advanceTimersByTimeAsync(1000)
  await expect(outcome).resolves.toBe('failed')
  await jest.advanceTimersByTimeAsync(HOUR)
  expect(send).toHaveBeenCalledTimes(12)
  repair()
  await jest.advanceTimersByTimeAsync(2 * HOUR)
  expect([send.mock.calls.length, whenLate.mock.calls.length]).toEqual([13, 1])
})

type Trouble = ReturnType<typeof setUp>
it.each<[string, number, (trouble: Trouble) => unknown]>([
  ['the server has ended the session', 401, () => {}],
  ['the person has signed out', 500, ({ dispatch }) => dispatch(SIGN_OUT)],
  ['the connection is lost', 500, ({ dispatch }) => dispatch(setIsConnectedAC(false))],
])('is not repeated when %s', async (_, status, change) => {
  const trouble = setUp(status)
  change(trouble)
  await jest.advanceTimersByTimeAsync(HOUR)
  expect(trouble.send).toHaveBeenCalledTimes(1)
})

it('leaves the next tries to a later call', async () => {
  const { dispatch, send, load } = setUp(500)
  await jest.advanceTimersByTimeAsync(10_000)
  send.mockClear()
  dispatch(load()).catch(() => undefined)
  await jest.advanceTimersByTimeAsync(10_000)
  expect(send).toHaveBeenCalledTimes(4)
})
