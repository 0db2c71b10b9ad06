import { configureStore } from '@reduxjs/toolkit'
import { createFlowManage } from './flow-manager'
import { createStoreFlowManager } from './flow-state'
import type { FlowStepConfig } from './flow-steps'

const NAME = 'tour[FLOW]'

function start(flow: Record<string, FlowStepConfig>) {
  const slice = createStoreFlowManager()(NAME)
  const gate = (state = false, action: { type: string }) => state || action.type === 'open'
  const store = configureStore({ reducer: { [NAME]: slice.reducer, gate } as never })
  const onFinishFlow = jest.fn()
  const manager = createFlowManage()({ flow, reducerName: NAME, store: store as never, onFinishFlow })
  const statuses = () => (store.getState() as any)[NAME].statuses
  return { store, manager, onFinishFlow, statuses }
}

it('waits for a step that may not start yet, skips and finishes by itself', () => {
  const log: string[] = []
  const { store, manager, onFinishFlow, statuses } = start({
    hello: {
      onStart: () => log.push('start'),
      onOpen: () => log.push('open'),
      onClose: (_, result) => log.push(`${result}`),
    },
    gate: { canStart: ({ getState }) => (getState() as any).gate },
    known: { canSkip: () => true },
  })
  manager.init(['hello', 'gate', 'known'])
  expect(manager.finishCurrStep('gate')).toBe(false) // a screen reached outside the tour ends no step
  expect(manager.finishCurrStep('hello', 'done')).toBe(true)
  expect(log).toEqual(['start', 'open', 'done'])
  expect(manager.getCurrStep()).toBeNull()

  store.dispatch({ type: 'open' })
  expect(manager.getCurrStep()).toBe('gate')
  manager.finishCurrStep()
  expect(statuses()).toEqual({ hello: 'finish', gate: 'finish', known: 'skip' })
  expect(onFinishFlow).toHaveBeenCalledTimes(1)
})

it('goes back a step and shows the current one again after a restart', () => {
  const onOpen = jest.fn()
  const { manager } = start({ one: { onOpen }, two: {} })
  manager.init(['one', 'two'])
  manager.finishCurrStep()
  manager.toPrevStep()
  expect(manager.getCurrStep()).toBe('one')
  manager.init(['two'])
  expect(onOpen).toHaveBeenCalledTimes(3)
})

it('leaves out a current step that cannot be done', () => {
  const onClose = jest.fn()
  const { manager, statuses } = start({ one: { onClose }, two: {} })
  manager.init(['one', 'two'])
  expect(manager.skipCurrStep('two')).toBe(false)
  expect(manager.skipCurrStep('one')).toBe(true)
  expect(onClose).toHaveBeenCalledWith(expect.anything(), null, false)
  expect(statuses()).toEqual({ one: 'skip', two: 'current' })
})

it('goes on after a step that threw, and troubles nobody who changes the store', () => {
  jest.spyOn(console, 'warn').mockImplementation()
  let fails = true
  const onStart = () => {
    if (fails) throw new Error('broken')
  }
  const { store, manager } = start({ one: { onStart } })
  manager.init(['one'])
  expect(manager.getCurrStep()).toBeNull()
  fails = false
  store.dispatch({ type: 'anything' })
  expect(manager.getCurrStep()).toBe('one')
})
