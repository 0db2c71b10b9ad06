import { render, screen } from '@testing-library/react'
import { Animated } from 'react-native'
import type { ArticleElement } from '@/features/courses/state/page-records'
import { ArticlePage } from './ArticlePage'
import type { PageProps } from './page-props'

const show = (...content: ArticleElement[]) => {
  const page = { data: { content }, button: null, animValue: new Animated.Value(1) }
  return render(<ArticlePage {...(page as unknown as PageProps<'course_article'>)} />).container.textContent
}
const highlight = (content: object) => ({ type: 'highlight', content: { text: 'Do it', ...content } }) as ArticleElement
const list = (type: string, ...items: object[]) => ({ type: 'list', content: { type, items } }) as ArticleElement

it.each([
  ['a tip', highlight({ type: 'tip' }), 'Tip from TarvoDo it'],
  ['an example with its own head', highlight({ type: 'example', title: 'Ann' }), 'AnnDo it'],
  ['a plain card', highlight({ type: 'custom' }), 'Do it'],
  ['a numbered list', list('numbered', { text: 'one' }, { title: 'No text' }, { text: 'three' }), '1oneNo text3three'],
  ['bullets with titles', list('bullets', { title: 'A', text: 'a' }), '• Aa'],
  ['something newer than the app', { type: 'poll', content: {} } as unknown as ArticleElement, ''],
])('shows %s', (_, element, text) => expect(show(element)).toBe(text))

it('lets a large picture at the top lie under the header, and only there', () => {
  const lead = { type: 'image', content: { file: 'a.png', size: 'large', type: 'lead' } } as ArticleElement
  const margins = () =>
    [...document.querySelectorAll<HTMLElement>('div')]
      .map(element => getComputedStyle(element))
      .filter(({ width, height }) => width === '375px' && height === '350px')
      .map(({ marginTop }) => Math.round(parseFloat(marginTop)))
  show(lead, { type: 'title', content: { text: 'Title', style: 'title' } }, lead)
  screen.getByRole('heading')
  expect(margins()).toEqual([-44, 15])
})
