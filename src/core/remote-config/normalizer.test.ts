import { createPivraConfigNormalizer } from './normalizer'

const normalize = createPivraConfigNormalizer({
  text: 'usual',
  isOn: true,
  count: 7,
  list: ['a'],
  record: { a: 1, b: 2 },
  open: null as unknown,
})
const usual = normalize({})

test.each<[string, string, unknown, unknown]>([
  ['a line break', 'text', 'one\\ntwo', 'one\ntwo'],
  ['an empty text', 'text', '', 'usual'],
  ['false', 'isOn', false, false],
  ['"false"', 'isOn', 'false', false],
  ['"0"', 'isOn', '0', false],
  ['a number as text', 'count', '12', 12],
  ['no number', 'count', 'many', 7],
  ['a list', 'list', '["b","c"]', ['b', 'c']],
  ['JSON that is no list', 'list', '{"b":1}', ['a']],
  ['no JSON for a list', 'list', 'b,c', ['a']],
  ['one field of a record', 'record', '{"a":5}', { a: 5, b: 2 }],
  ['a list for a record', 'record', '[5]', { a: 1, b: 2 }],
  ['no JSON for a record', 'record', '{"a":', { a: 1, b: 2 }],
  ['"null" where a list is needed', 'list', 'null', ['a']],
  ['anything where nothing is usual', 'open', 'after', 'after'],
  ['"null" where nothing is usual', 'open', 'null', null],
  ['a key that nobody knows', 'other', 1, undefined],
])('%s', (_, key, value, expected) => {
  expect(normalize({ [key]: value })).toEqual({ ...usual, ...(expected !== undefined && { [key]: expected }) })
})
