import type { AppDispatch, AppState } from '@/app/store/state'
import { initialAppSliceState, appReducer } from '@/core/app-status/slice'
import { isNumber, listOf } from '@/core/store/shapes'
import { connectBackend } from './connection'
import { fetchApi, setCheckUnauthorized } from './fetch-api'
import { toQueryText } from './query-text'

const showError = jest.fn()
const onSessionLost = jest.fn()
let state: { app: typeof initialAppSliceState; user: { accessToken: string | null; id: number | null } }

const dispatch = ((action: any) =>
  typeof action === 'function'
    ? action(dispatch, () => state)
    : (state = { ...state, app: appReducer(state.app, action) })) as unknown as AppDispatch

const answer = (status: number, body: string) =>
  (globalThis.fetch = jest.fn(async () => ({ status, ok: status < 300, text: async () => body })) as never)

beforeEach(() => {
  jest.clearAllMocks()
  state = { app: initialAppSliceState, user: { accessToken: 'secret-1', id: 1 } }
  connectBackend({ getState: () => state as unknown as AppState, dispatch, showError, onSessionLost })
})

it('writes queries as the server reads them', () => {
  expect(toQueryText({ page: 2, insight_ids: [3, null, 5], none: null, q: "it's" })).toBe(
    'insight_ids[]=3&insight_ids[]=5&page=2&q=it%27s',
  )
})

it('answers the parsed body and sends token and JSON', async () => {
  const fetch = answer(200, '{"ok":true}')
  await expect(
    fetchApi('courses/habit-completed', { method: 'POST', data: { a: null, b: undefined } }),
  ).resolves.toEqual({
    ok: true,
  })
  const [address, message] = (fetch as unknown as jest.Mock).mock.calls[0]
  expect(address).toMatch(/\/app\/api\/v1\/courses\/habit-completed$/)
  expect(message).toMatchObject({ method: 'POST', body: '{"a":null}', headers: { Authorization: 'Bearer secret-1' } })
})

it.each([
  ['a log-in page of a public network', 200, '<html>', { status: 200 }],
  ['nothing in place of a list', 200, 'null', { status: 200 }],
  ['half a JSON text', 200, '{"a":', { status: 200 }],
  ['null for an error', 500, 'null', { status: 500 }],
  ['a bare text for an error', 502, '"down"', { status: 502 }],
  ['a refusal with a code', 400, '{"error":"no","data":{"code":12}}', { status: 400, message: 'no' }],
])('turns %s into a failure and closes the log entry', async (_, status, body, expected) => {
  answer(status, body)
  await expect(fetchApi('profile')).rejects.toMatchObject(expected)
  expect(state.app.requests.at(-1)).toMatchObject({ hasError: true, status, endTime: expect.any(String) })
})

it('takes no answer whose form the caller could not use', async () => {
  answer(200, '{}')
  await expect(fetchApi('stats/milestones-days', { shape: listOf(isNumber) })).rejects.toMatchObject({ status: 200 })
  answer(200, '[1,3]')
  await expect(fetchApi('stats/milestones-days', { shape: listOf(isNumber) })).resolves.toEqual([1, 3])
})

it('shows its own text for a known code only', async () => {
  answer(400, '{"data":{"code":12}}')
  await fetchApi('auth/login-by-social').catch(() => undefined)
  answer(400, '{"data":{"code":99}}')
  await fetchApi('auth/login-by-social').catch(() => undefined)
  expect(showError.mock.calls).toEqual([['Wrong pair login/password.']])
})

it('logs no secret of any request', async () => {
  answer(200, '{"access_token":"new-secret","id":1}')
  await fetchApi('auth/login-by-device', { method: 'POST', data: { auth_string: 'signed-secret' } })
  await fetchApi('profile', { method: 'PUT', data: { name: 'Ann', account: { access_token: 'old-secret' } } })
  await fetchApi('diaries/add-to-user', { method: 'POST', data: { general_answer: 'a secret wish' } })
  answer(200, '{"data":[{"diary_answer":"a secret wish"}],"page":0}')
  await fetchApi('journal/reflections')
  expect(JSON.stringify(state.app.requests)).not.toContain('secret')
  expect(JSON.stringify(state.app.requests)).toContain('Ann')
})

it('logs the length of a long answer in its place', async () => {
  answer(200, JSON.stringify(['a long text'.repeat(9_999)]))
  await fetchApi('feed')
  expect(state.app.requests.at(-1)).toMatchObject({ status: 200, result: '109993 characters' })
})

it('leaves a lost session once, and never the one that followed it', async () => {
  setCheckUnauthorized(true)
  answer(401, '<html>Log in to this network</html>')
  await fetchApi('feed').catch(() => undefined)
  expect(onSessionLost).not.toHaveBeenCalled()

  setCheckUnauthorized(false)
  answer(401, '{"name":"Unauthorized"}')
  await fetchApi('stats/profile').catch(() => undefined)
  expect(onSessionLost).not.toHaveBeenCalled() // the start deals with it itself

  setCheckUnauthorized(true)
  state = { ...state, user: { accessToken: null, id: null } }
  await fetchApi('feed').catch(() => undefined)
  expect(onSessionLost).not.toHaveBeenCalled() // somebody new, who is still answering the first questions

  state = { ...state, user: { accessToken: 'secret-1', id: 1 } }
  const late = fetchApi('feed').catch(() => undefined)
  state = { ...state, user: { accessToken: 'secret-2', id: 1 } }
  await late
  expect(onSessionLost).not.toHaveBeenCalled()

  await Promise.allSettled([fetchApi('feed'), fetchApi('carousel')])
  expect(onSessionLost).toHaveBeenCalledTimes(1)
})

it.each([
  ['nobody', null, null, false],
  ['somebody else', 'secret-2', 2, false],
  ['the same person after signing up', 'secret-2', 1, true],
])('gives an answer that comes late to %s only if it is theirs', async (_, accessToken, id, isTheirs) => {
  answer(200, '[{"name":"a habit"}]')
  const late = Promise.allSettled([fetchApi('habits/users-habits'), fetchApi('diaries/edit', { method: 'PUT' })])
  state = { ...state, user: { accessToken, id } }
  expect((await late).map(({ status }) => status === 'fulfilled')).toEqual([isTheirs, isTheirs])
})
