import { createPersistence } from './persistence'
import { isNumber, listOf } from './shapes'

const slices = [
  { stateKey: 'habits', storageKey: 'habits', keptOut: ['test'], shapes: { list: listOf(isNumber) } },
  { stateKey: 'tips', storageKey: 'TIPS' },
]
const initial = { habits: { list: [] as number[], test: 0 }, tips: { shown: false } }

function device(kept: Record<string, string>) {
  const setMany = jest.fn(async (values: Record<string, string>) => void Object.assign(kept, values))
  return { kept, setMany, getMany: async (keys: string[]) => keys.map(key => kept[key] ?? null) } as never as {
    kept: Record<string, string>
    setMany: typeof setMany
  }
}

it.each([
  ['half a record', '{"list":[1'],
  ['a list', '[1,2]'],
  ['a record of another kind', '{"list":"seven"}'],
  ['null', 'null'],
  ['a record with nothing where a list belongs', '{"list":null}'],
  ['a list of other things', '{"list":[null]}'],
])('starts a slice anew from %s and leaves the others alone', async (_, text) => {
  const storage = device({ habits: text, TIPS: '{"shown":true,"old":1}' })
  const restored = await createPersistence(storage as never, slices).restore(initial)
  expect(restored).toEqual({ habits: initial.habits, tips: { shown: true, old: 1 } })
})

it('loses only the field that has another type', async () => {
  const storage = device({ habits: '{"list":"seven","draft":{"id":1}}' })
  const { habits } = await createPersistence(storage as never, slices).restore(initial)
  expect(habits).toEqual({ ...initial.habits, draft: { id: 1 } })
})

it('writes only what has changed, and again after the device was full', async () => {
  const storage = device({})
  const persistence = createPersistence(storage as never, slices)
  let state = await persistence.restore(initial)
  const store = { getState: () => state, subscribe: () => () => undefined }

  state = { ...state, habits: { ...state.habits, test: 1 } }
  await persistence.flush(store)
  expect(storage.setMany).not.toHaveBeenCalled()

  jest.spyOn(console, 'warn').mockImplementation()
  storage.setMany.mockRejectedValueOnce(new Error('full'))
  state = { ...state, habits: { list: [1], test: 1 } }
  await persistence.flush(store)
  expect(storage.kept).toEqual({})
  await persistence.flush(store)
  expect(storage.kept).toEqual({ habits: '{"list":[1]}' })
})
