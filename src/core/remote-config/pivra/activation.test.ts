import { activateConditions } from './conditions'
import type { Experiment, Parameter, SelectedVariants } from './config'
import { activateExperiments, shareOut } from './experiments'
import { pivraStratification } from './stratification'

const person = { idfo: '', events: {}, properties: { country: 'IT' } }
const parameters: Parameter[] = [{ key: 'style', value: 'plants' }]

const experiment = (id: number, changes: Partial<Experiment> = {}): Experiment => ({
  id,
  status: 'running',
  percentage: 100,
  variants: [{ id: id * 10, percentage: 100, parameters: [{ key: 'style', value: `style ${id}` }] }],
  ...changes,
})
const activate = (experiments: Experiment[], known: SelectedVariants | null = {}) =>
  activateExperiments(experiments, parameters, person, known)

afterEach(() => {
  jest.restoreAllMocks()
  pivraStratification.setStats([])
})

test('of the conditions that hold, the highest priority gives the value', () => {
  const condition = (id: number, priority: number, country = 'IT') => ({
    id,
    priority,
    segments: [{ option: 'country', condition: '=', type: 'string', value: [country] }],
  })
  const values = [1, 2, 3].map(id => ({ condition_id: id, value: id }))
  const conditions = [condition(1, 5), condition(2, 10), condition(3, 20, 'FR')]
  const active = activateConditions(
    [
      { key: 'a', value: 0, conditions: values },
      { key: 'b', value: 0 },
    ],
    conditions,
    person,
  )
  expect(active.map(({ value }) => value)).toEqual([2, 0])
})

// Before any test that has no stored choice: that makes everybody a new user until the process ends.
test('an experiment for new users leaves out whoever has been here before', () => {
  const forNew = [experiment(1, { new_users_only: true })]
  expect(activate(forNew).selected).toEqual({})
  expect(activate(forNew, null).selected).toEqual({ 1: 10 })
})

test.each<[string, Experiment[], SelectedVariants, string, SelectedVariants]>([
  ['a joined variant sets its value', [experiment(1)], {}, 'style 1', { 1: 10 }],
  ['nobody joins an experiment without a share', [experiment(1, { percentage: 0 })], {}, 'plants', { 1: 'skipped' }],
  ['a claimed key keeps the next experiment out', [experiment(1), experiment(2)], {}, 'style 1', { 1: 10 }],
  [
    'a known variant stays while results are collected',
    [experiment(1, { status: 'collecting' })],
    { 1: 10 },
    'style 1',
    {},
  ],
  ['a finished experiment changes nothing', [experiment(1, { status: 'draft' })], { 1: 10 }, 'plants', {}],
  ['once drawn out, always out', [experiment(1)], { 1: 'skipped' }, 'plants', {}],
])('%s', (_, experiments, known, style, selected) => {
  expect(activate(experiments, known)).toEqual({ values: { style }, selected })
})

test('variants share what the others leave, and the emptier one is chosen', () => {
  const variants = [{ id: 1, percentage: 50 }, { id: 2 }, { id: 3 }].map(one => ({ ...one, parameters: [] }))
  expect(shareOut(variants).map(({ percentage }) => percentage)).toEqual([50, 25, 25])

  const here = { country: 'IT', source: null, campaign_id: null }
  pivraStratification.setParams({ country: 'IT' })
  const rows = [
    { variant_id: 1, count: 50, ...here },
    { variant_id: 2, count: 10, ...here },
    { variant_id: 3, count: 20, ...here },
    { variant_id: 2, count: 900, ...here, country: 'FR' },
  ]
  pivraStratification.setStats([{ experiment_id: 1, stratification: rows }])
  expect(activate([experiment(1, { variants })]).selected).toEqual({ 1: 2 })
})

test('without statistics the draw follows the shares', () => {
  const variants = [20, 80].map((percentage, i) => ({ id: i, percentage, parameters: [] }))
  jest
    .spyOn(Math, 'random')
    .mockReturnValueOnce(0.19)
    .mockReturnValueOnce(0)
    .mockReturnValueOnce(0.21)
    .mockReturnValue(0)
  expect([1, 2].map(id => activate([experiment(id, { variants })]).selected[id])).toEqual([0, 1])
})
