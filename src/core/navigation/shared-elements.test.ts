import { sharedElements } from './shared-element-resolvers'
import { sharedHabit, sharedInsightBase, sharedQuiz, sharedStory, sharedVideo } from './shared-element-pairs'
import type { SharedElementEntry } from './shared-elements'

const pairs = (entries?: SharedElementEntry[]) => entries?.map(({ id, otherId = id }) => `${id} ${otherId}`)

it('pairs the parts of a page with those of its card', () => {
  const article = { type: 'article', id: 42 }
  const small = sharedInsightBase(article, true)
  expect(small).toHaveLength(9)
  expect(small[0]).toEqual({ id: 'IMAGE/article/42', animation: 'move', resize: 'clip' })
  expect(pairs(small)).toContain('TEXT/article/42 EMPTY_PREVIEW/article/42')
  expect(pairs(sharedInsightBase(article))?.[2]).toBe('EMPTY_PREVIEW/article/42 ICON/article/42')
  expect(pairs(sharedQuiz({ type: 'quiz', id: 5 }))?.[9]).toBe('BUTTON EMPTY/quiz/5')
  expect(pairs(sharedVideo({ type: 'video', id: 8 }))).toEqual(Array(2).fill('VIDEO/video/8 IMAGE/video/8'))
})

const story = { type: 'story', id: 7 }
it.each([
  ['footer', false, Array(2).fill('IMAGE/story/7 IMAGE/footer/story/7')],
  [null, false, Array(2).fill('IMAGE/story/7 IMAGE/story/7')],
  ['header', true, []],
])('finds the bubble of a story in the row "%s"', (place, isDisabled, expected) =>
  expect(pairs(sharedStory(story, place, false, isDisabled))).toEqual(expected),
)

const CARD_LABEL = 'EMPTY_LABEL/15 LABEL_FROM/15'
const PAGE_LABEL = 'LABEL_TO/15 EMPTY_LABEL/15'
it.each([
  [{}, 10, []],
  [{ type: 'routine' }, 11, []],
  [{ hasTopLabel: true, fromTop: true }, 11, [PAGE_LABEL]],
  [{ hasTopLabel: true }, 12, [CARD_LABEL, PAGE_LABEL]],
  [{ hasNewLabel: true, fromTop: true }, 12, [CARD_LABEL, PAGE_LABEL]],
])('lets the labels of a habit %j travel', (params, count, labels) => {
  const found = pairs(sharedHabit({ habitId: 15, ...params }))
  expect(found).toHaveLength(count)
  expect(found?.filter(pair => /LABEL_(FROM|TO)/.test(pair))).toEqual(labels)
})

const card = (params: object, other: string, otherParams = {}) =>
  pairs(sharedElements({ name: 'TODAY_screen', params }, { name: other, params: otherParams }, true))

it('takes back what the viewer showed last', () => {
  const feed = (type: string) => ({ feed: { item: { type, id: 1 }, fromSmall: true } })
  expect(card(feed('article'), 'INSIGHT_ARTICLE')).toContain('EMPTY/article/1 INFO_BLOCK/article/1')
  expect(card(feed('quote'), 'INSIGHT_ARTICLE')).toBeUndefined()
  expect(card({}, 'INSIGHT_ARTICLE')).toBeUndefined()
  expect(card({ story: { item: story, place: 'header' } }, 'INSIGHT_STORY')?.[0]).toBe(
    'IMAGE/header/story/7 IMAGE/story/7',
  )
  expect(card({}, 'HABIT_INFO', { habitId: 15, keyShare: '15/3' })).toContain('JOBS/15/3 EMPTY/15/3')
  expect(card({}, 'PROFILE')).toBeUndefined()
})
