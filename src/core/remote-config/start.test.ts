import { combineReducers, configureStore } from '@reduxjs/toolkit'
import type { AppDispatch } from '@/app/store/state'
import { appReducer } from '@/core/app-status/slice'
import { storage } from '@/platform/storage/storage'
import { initRemoteConfig } from './start'
import { remoteConfigReducer } from './slice'

jest.mock('@/core/settings/build-settings', () => ({
  BUILD_SETTINGS: { eventsToken: 'token', experimentsUrl: 'http://experiments', termsUrl: '', privacyUrl: '' },
}))

let now = 0
let answer: () => unknown

const store = configureStore({ reducer: combineReducers({ app: appReducer, remoteConfig: remoteConfigReducer }) })
const config = (values: object) => ({
  remote_config: { parameters: Object.entries(values).map(([key, value]) => ({ key, value })) },
})

async function start(documentOfService: () => unknown) {
  answer = documentOfService
  now += 61_000
  await (store.dispatch as AppDispatch)(initRemoteConfig())
  const { app, remoteConfig } = store.getState()
  return { ...remoteConfig, log: app.requests.map(({ path, status }) => `${path} ${status}`) }
}

test('parameters arrive, also without room to store them; a failure changes nothing, and the onboarding keeps its first ones', async () => {
  jest.spyOn(Date, 'now').mockImplementation(() => now)
  globalThis.fetch = jest.fn(async () => ({ ok: true, json: async () => answer() })) as never

  const refused = await start(() => '<html>Log in to this network</html>')
  expect(refused).toMatchObject({ skipOnbMeans: false, breakModuleNumber: 0, log: ['PIVRA -1'] })
  expect(refused.hasFirstFetch).toBeUndefined()

  const first = await start(() => config({ skipOnbMeans: true, breakModuleNumber: 3 }))
  expect(first).toMatchObject({ skipOnbMeans: true, breakModuleNumber: 3, hasFirstFetch: true })

  const next = await start(() => config({ skipOnbMeans: false, breakModuleNumber: 4 }))
  expect(next).toMatchObject({ skipOnbMeans: true, breakModuleNumber: 4 })

  const lost = await start(() => Promise.reject(new Error('No connection')))
  expect(lost).toMatchObject({ breakModuleNumber: 4, log: ['PIVRA -1', 'PIVRA 200', 'PIVRA 200', 'PIVRA -1'] })

  jest.spyOn(storage, 'setItem').mockRejectedValue(new DOMException('full', 'QuotaExceededError'))
  expect(await start(() => config({ breakModuleNumber: 5 }))).toMatchObject({ breakModuleNumber: 5 })
})
