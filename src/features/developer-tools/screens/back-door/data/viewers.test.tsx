/*
 * Checks the data viewers: the colours of keys, and above all that secrets and private words reach
 * neither the screen, the clipboard nor the config list.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { createTestStore } from '../../../../../../testing/store'
import { defaultHabitCourseInfo } from '@/features/courses/state/slice'
import { copyText } from '@/platform/sharing/copy-text'
import { getKeyColor } from './key-colors'
import { JsonComponent } from './JsonComponent'
import { parseConfig } from './parse-config'
import { withoutPrivateTexts } from './State'

jest.mock('@/platform/sharing/copy-text', () => ({ copyText: jest.fn() }))

// "typeName" contains words of two colours and takes the earlier entry, blue. "is_deleted" gets
// the default, since whole words are compared and "deleted" is not "delete".
it.each([
  ['id', 'purple'],
  ['user_habit_id', 'blue'],
  ['typeName', 'blue'],
  ['HTMLText', 'green'],
  ['is_deleted', getKeyColor('whatever')],
])('colours the key %s %s', (key, color) => expect(getKeyColor(key)).toBe(color))

it('shows and copies no secret', async () => {
  const user = { accessToken: 'very-secret', name: 'Ann', tokens: { push: 'also-secret' } }
  render(
    <Provider store={createTestStore()}>
      <JsonComponent data={{ user }} />
    </Provider>,
  )
  // The tree starts closed, so the node must be opened before its children can be checked. Finding
  // "Ann" proves that it did open.
  fireEvent.click(screen.getByText(/user:/))
  screen.getByText('"Ann"')
  expect(document.body.textContent).not.toMatch(/-secret/)

  // The fake clock has to be in place before the press starts, or the long press timer would run
  // on real time.
  jest.useFakeTimers()
  fireEvent.mouseDown(screen.getByText(/user:/))
  jest.advanceTimersByTime(1000)
  expect(JSON.parse(jest.mocked(copyText).mock.calls[0][0])).toEqual({
    user: { accessToken: '•••', name: 'Ann', tokens: '•••' },
  })
})

it('finds no hidden value among the remote parameters', () => {
  // The key with a token must be hidden, and the order checks that "B" comes before "b".
  const entries = parseConfig({ b: 'x', zendeskTokenId: 'very-secret', B: [1] })
  expect(entries).toEqual([
    { key: 'B', value: '[1]' },
    { key: 'b', value: '"x"' },
    { key: 'zendeskTokenId', value: '"•••"' },
  ])
})

it('keeps the words of the journal and of course answers to itself', () => {
  // Puts a marked text into each kind of place: a list, a draft with a free key and a deeply
  // nested course answer.
  const { getState } = createTestStore({
    journal: { spheres: [{ title: 'My secret place' }] },
    journalDrafts: { answers: { 'question/1': 'My secret answer' } },
    courses: {
      habitsCourseInfo: {
        7: { ...defaultHabitCourseInfo, chapterDraft: { 1: { idPage: 1, content: { text: 'My secret wish' } } } },
      },
    },
  })
  expect(JSON.stringify(withoutPrivateTexts(getState()))).not.toMatch(/My secret/)
})
